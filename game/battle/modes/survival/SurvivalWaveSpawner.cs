namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>A gate through which robots come. Waves name it by its identifier.</summary>
public sealed class SurvivalWaveSpawner : SceneComponent
{
    [Authored] private string _id = "";
    [Authored, Fill(From.Own)] private SpawnArea _spawnArea = null!;
    [Authored] private Transform _pointerTarget = null!;
    [Authored("visual")] private SurvivalWaveSpawnerVisual _visual = null!;

    public string Id => _id;

    /// <summary>The target of the pointer at the edge of the screen.</summary>
    public Transform PointerTarget => _pointerTarget;

    public SurvivalWaveSpawnerVisual Visual => _visual;

    public ISpawnPoint GetSpawnPoint() => _spawnArea.GetSpawnPoint();
}
