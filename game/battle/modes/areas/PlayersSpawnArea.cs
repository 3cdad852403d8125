namespace Vortane.Core.Features.Spawn.Common;

/// <summary>Where heroes come into the battle.</summary>
public sealed class PlayersSpawnArea : SceneComponent, ISpawnArea
{
    [Authored, Fill(From.Own)] private SpawnArea _area = null!;

    public ISpawnPoint GetSpawnPoint() => _area.GetSpawnPoint();
}
