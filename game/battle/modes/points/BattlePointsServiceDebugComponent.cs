namespace Vortane.Core.Features.BattlePoints.Server;

/// <summary>Lets a developer give points in a running battle. Elsewhere it does nothing.</summary>
public sealed class BattlePointsServiceDebugComponent : SceneComponent
{
    private Container _container = null!;

    [Inject]
    public void ComponentConstructor(Container container) => _container = container;

    /// <summary>The server's services are created after the scene, so they are resolved here.</summary>
    public void AddPointsToAllPlayers(int waveIndex, int points) =>
        _container.TryResolve<BattlePointsService>()?.AddBattlePointsToAllPlayers(waveIndex, points);
}
