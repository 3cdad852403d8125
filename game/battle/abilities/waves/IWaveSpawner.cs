namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Sends rings of damage out from a unit.</summary>
public interface IWaveSpawner : ISceneObject, IEntity
{
    SceneEvent<int> WaveStarted { get; }
    SceneEvent Started { get; }
    SceneEvent Finished { get; }

    /// <summary>From 0.</summary>
    int CurrentWaveIndex { get; }

    bool IsActive { get; }

    /// <summary>Ends when the spawner does; callers need not await it.</summary>
    Task StartEffect(UnitNetwork host);

    void FinishEffect();
}
