namespace Vortane.Core.Network.Server;

/// <summary>Gives players who come back the hero they left, as it is now; for all others the fallback is used.</summary>
public sealed class TransferControlToPlayerStrategy(
    AbandonedHeroes abandoned, LootHandleFacade lootFacade, IConnectionInitializationStrategy fallbackStrategy)
    : IConnectionInitializationStrategy
{
    public void Execute(Peer connection, IReadOnlyPlayer player, HeroDto heroDto)
    {
        if (abandoned.Take(player.Id, connection.Key) is not { } unit)
        {
            fallbackStrategy.Execute(connection, player, heroDto);
            lootFacade.SendCollected(connection, connection.Player!);
            return;
        }

        var server = unit.World.Network.Server;
        unit.ServerDeinitAI();
        lootFacade.SendCollected(connection, unit.Identity);
        server.SetPlayer(connection, unit.Identity);
        server.Spawn(unit.Identity, connection);
    }
}
