/*
 * Passes experience from a source to a receiver and reports the amount.
 */
namespace Vortane.Core.Services;

public interface IReceiveExpService
{
    event Action<ExpEventData>? Received;

    /// <summary>On the server.</summary>
    void Receive(IExpReceiver expReceiver, IExpSource expSource);
}
