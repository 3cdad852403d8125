/*
 * Passes a kill on to the experience service only if the receiver is a player's unit.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Rewards players for their kills.</summary>
public sealed class ExpFacade(IReceiveExpService expService)
{
    public void HandleKill(IExpReceiver expReceiver, IExpSource expSource)
    {
        if (expReceiver.UnitType == BattleUnitType.Player)
            expService.Receive(expReceiver, expSource);
    }
}
