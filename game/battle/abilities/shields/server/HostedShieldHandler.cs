/*
 * Two triggers race to end a shield: a timer started in the constructor and the watch on the host.
 * Both lead to Finish, where the first one wins and raises the event; Dispose ends the wait
 * silently.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Ends a shield after its time, or when its host dies.</summary>
public sealed class HostedShieldHandler : IDisposable
{
    private readonly CancellationTokenSource _cts = new();
    private readonly IShield _shield;
    private readonly HostWatch _hostWatch;
    private bool _isFinished;

    public HostedShieldHandler(IShield shield, UnitNetwork host)
    {
        _shield = shield;
        _hostWatch = new(host, Finish);
        WaitForEnd(_cts.Token).Forget();
    }

    /// <summary>Raised once.</summary>
    public event Action<IShield>? LifecycleFinished;

    public void Dispose()
    {
        _hostWatch.Dispose();
        _cts.Cancel();
        _isFinished = true;
    }

    private async Task WaitForEnd(CancellationToken token)
    {
        await Wait.Seconds(_shield.LifeTime.TotalSeconds, token);
        Finish();
    }

    private void Finish()
    {
        if (_isFinished)
            return;
        // Set before the cancellation and the event, so a call to Finish from within either
        // returns at once.
        _isFinished = true;
        _cts.Cancel();
        LifecycleFinished?.Invoke(_shield);
    }
}
