/*
 * Gives ReceiveExpService the state to add to and the identity to report.
 */
namespace Vortane.Core.Services;

public interface IExpReceiver : INetworkIdentifiable
{
    IExpReceiverState State { get; }
    BattleUnitType UnitType { get; }
}
