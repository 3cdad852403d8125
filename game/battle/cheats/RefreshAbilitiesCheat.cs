namespace Vortane.Core.Cheating;

/// <summary>All players can use all their abilities again, with full energy.</summary>
public sealed class RefreshAbilitiesCheat : Cheat
{
    private PlayerCollectionDecorator _players = null!;

    [Inject]
    public void ComponentConstructor(PlayerCollectionDecorator players) => _players = players;

    protected override void CheatExecuting()
    {
        foreach (var player in _players)
        {
            player.ImpactState.Reset();
            player.UnitNetworkState.Energy = player.UnitNetworkState.MaxEnergy;
        }
    }
}
