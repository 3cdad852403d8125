namespace Vortane.Core;

/// <summary>Fills up the hero's energy, so that there is something to show.</summary>
public sealed class RecoveryEnergyTutorialStep : BattleTutorialStep
{
    private PlayerCollectionDecorator _playerCollection = null!;

    [Inject]
    public void ComponentConstructor(PlayerCollectionDecorator playerCollection) => _playerCollection = playerCollection;

    protected override Task Teach(CancellationToken token)
    {
        // Only the server can give energy. In another player's battle the player has to wait for it.
        if (World.Network.ServerActive && World.Network.Client.Player is { } own && _playerCollection.TryGet(own.NetId, out var hero))
            hero.UnitNetworkState.Energy = hero.UnitNetworkState.MaxEnergy;
        return Task.CompletedTask;
    }
}
