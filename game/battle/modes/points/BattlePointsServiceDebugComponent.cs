namespace Vortane.Core.Features.BattlePoints.Server;

/// <summary>Lets a developer give points in a running battle.</summary>
public sealed class BattlePointsServiceDebugComponent : SceneComponent
{
    private BattlePointsService? _battlePointsService;

    [Inject]
    public void ComponentConstructor(BattlePointsService? battlePointsService = null) => _battlePointsService = battlePointsService;

    public void AddPointsToAllPlayers(int waveIndex, int points) => _battlePointsService?.AddBattlePointsToAllPlayers(waveIndex, points);
}
