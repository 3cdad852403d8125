namespace Vortane.Core.Battle.Shared.Impact;

public interface IReadOnlyLinkSpawner : ILinkRankProvider
{
    SceneEvent Started { get; }
    SceneEvent Finished { get; }

    /// <summary>Its host, and all that it or those below it have tied; good until the next question.</summary>
    IEnumerable<UnitNetwork> LinkedUnits { get; }

    LinkSpawnerConfig Config { get; }
    bool IsActive { get; }
}
