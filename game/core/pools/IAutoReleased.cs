namespace Vortane.Infrastructure;

/// <summary>A pooled object that says itself when it has finished.</summary>
public interface IAutoReleased
{
    /// <summary>Sends the object, which is always the sender itself, back to its pool.</summary>
    event Action<IAutoReleased>? ReadyForRelease;
}
