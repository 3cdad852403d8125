/*
 * Lets several handlers be held as one and disposes them in the order in which they were passed.
 */
namespace Vortane.Core.Battle.Client.Activity;

/// <summary>Several handlers of one task.</summary>
public sealed class CompositeClientActivityHandler(params IClientActivityHandler[] handlers) : IClientActivityHandler
{
    public void Dispose()
    {
        foreach (var handler in handlers)
            handler.Dispose();
    }
}
