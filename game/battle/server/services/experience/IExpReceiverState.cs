/*
 * Holds the running total to which ReceiveExpService adds each reward.
 */
namespace Vortane.Core.Services;

public interface IExpReceiverState
{
    int Exp { get; set; }
}
