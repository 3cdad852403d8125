namespace Vortane.Core.Battle.Shared.Impact;

public interface IReadOnlyLinkSpawner : ILinkRankProvider
{
    SceneEvent Started { get; }
    SceneEvent Finished { get; }

    /// <summary>Its host, and all units that it or the spawners below it have linked; valid until the next call.</summary>
    IEnumerable<UnitNetwork> LinkedUnits { get; }

    LinkSpawnerConfig Config { get; }
    bool IsActive { get; }
}
