/*
 * Owns the handler of one task and passes its own disposal on to it.
 */
namespace Vortane.Core.Battle.Client.Activity;

/// <summary>A task of the battle as the client shows it.</summary>
public sealed class ClientActivity : IDisposable
{
    private readonly IClientActivityHandler _handler;
    private bool _isDisposed;

    public ClientActivity(IClientActivityHandler handler)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(handler, nameof(handler));
        _handler = handler;
    }

    public void Dispose()
    {
        ThrowHelper.ThrowIfDisposed(_isDisposed, this);
        _handler.Dispose();
        // Set last, so an exception from the handler leaves this object marked as not disposed.
        _isDisposed = true;
    }
}
