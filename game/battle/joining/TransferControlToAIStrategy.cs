namespace Vortane.Core.Network.Server;

/// <summary>The hero of a player who has left fights on with the others, steered by the AI.</summary>
public sealed class TransferControlToAIStrategy(
    PlayerCollectionDecorator players,
    IReadOnlyObjectCollection<uint, UnitNetwork> units,
    [Id(AiGroupVisionOwner.Player)] UnitAIGroupVision playerGroupVision,
    AbandonedHeroes abandoned) : IConnectionDeinitializationStrategy
{
    private readonly ByPlayersPositionProvider _aiPosProvider = new(players);

    public void Execute(Peer connection)
    {
        if (connection.Player is not { } player || !units.TryGet(player.NetId, out var unit))
            return;
        // The player's last input must not go on until the AI gives input of its own.
        unit.UnitNetworkInput.Move = Vector2.Zero;
        unit.UnitNetworkInput.SetShooting(false);
        unit.ServerInitAI(playerGroupVision, _aiPosProvider);
        abandoned.Add(unit, connection.Key);
    }
}
