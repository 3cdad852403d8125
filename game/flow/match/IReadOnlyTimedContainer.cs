/*
 * Lets a reader follow a value's expiry without prolonging or replacing it.
 */
namespace Vortane.Core;

public interface IReadOnlyTimedContainer<out T>
{
    T Data { get; }
    bool IsExpired { get; }
    TimeSpan TimeLeft { get; }
}
