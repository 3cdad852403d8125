/*
 * Polls the registered notifiers once a frame and turns their answers into a delayed quit that can
 * still be called off. The constructor starts Poll, which calls InitiateShutdown when a notifier
 * requires the end and CancelShutdown once none does. Two token sources are kept apart: one ends
 * the polling, the other the countdown in ShutdownLater.
 */
namespace Vortane.Core.Systems.Server.Shutdown;

/// <summary>Ends the program when one of its notifiers requires it, unless the reason disappears within a few seconds.</summary>
public sealed class ServerShutdownController : IDisposable
{
    private readonly World _world;
    private readonly HashSet<IServerShutdownNotifier> _notifiers = [];
    private CancellationTokenSource? _pollingCts;
    private CancellationTokenSource? _shutdownCts;
    /// <summary>
    /// Keeps Poll from restarting the countdown on each frame. Only Poll sets it, so Poll doesn't
    /// cancel a countdown that other code began through InitiateShutdown while no notifier required
    /// it.
    /// </summary>
    private bool _isShutdownInProcess;

    public ServerShutdownController(World world)
    {
        _world = world;
        StartNotifiersPolling();
    }

    /// <summary>In real time.</summary>
    public TimeSpan ShutdownDelay { get; set; } = TimeSpan.FromSeconds(5);

    public void AddNotifier(IServerShutdownNotifier notifier) => _notifiers.Add(notifier);

    public void RemoveNotifier(IServerShutdownNotifier notifier) => _notifiers.Remove(notifier);

    public void StartNotifiersPolling()
    {
        // Ends an earlier loop first, so that a repeated call doesn't leave two loops running.
        StopNotifiersPolling();
        _pollingCts = new();
        Poll(_pollingCts.Token).Forget();
    }

    public void StopNotifiersPolling() => Cancellation.End(ref _pollingCts);

    public void InitiateShutdown()
    {
        // Ends a countdown that is still running; the delay starts over.
        CancelShutdown();
        _shutdownCts = new();
        ShutdownLater(_shutdownCts.Token).Forget();
        _world.Log.Info($"Initiated server shutdown after '{ShutdownDelay}'");
    }

    public void CancelShutdown()
    {
        Cancellation.End(ref _shutdownCts);
        _world.Log.Info("Server shutdown cancelled");
    }

    public void Shutdown() => _world.Quit();

    public void Dispose() => StopNotifiersPolling();

    private async Task Poll(CancellationToken token)
    {
        // When the constructor starts the loop, the first pass runs before a notifier can be
        // added, so added ones are first asked on a later frame.
        do
        {
            var notifier = FindWhoRequiresIt();
            if (notifier is not null && !_isShutdownInProcess)
            {
                _world.Log.Info($"{notifier.GetType().Name} requires shutdown");
                InitiateShutdown();
                _isShutdownInProcess = true;
            }
            else if (notifier is null && _isShutdownInProcess)
            {
                CancelShutdown();
                _isShutdownInProcess = false;
            }
        }
        while (!await Wait.NextFrame(token).OrCancelled());
    }

    private IServerShutdownNotifier? FindWhoRequiresIt()
    {
        foreach (var notifier in _notifiers)
        {
            // Later notifiers are not read once one requires the end. This matters for
            // ServerHasPlayersShutdownNotifier, which starts its timing only when it is read.
            if (notifier.IsShutdownRequired)
                return notifier;
        }

        return null;
    }

    private async Task ShutdownLater(CancellationToken token)
    {
        // OrCancelled gives true if the token ended the wait, so Shutdown follows only a full
        // delay.
        if (!await Wait.RealSeconds(ShutdownDelay.TotalSeconds, token).OrCancelled())
            Shutdown();
    }
}
