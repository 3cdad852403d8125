namespace Engine;

/// <summary>
/// Asynchronous work that belongs to a scene object: it ends when the object is deactivated or destroyed, not
/// when its component is switched off. Its waits get the token that it hands out.
/// </summary>
public sealed class Routine
{
    private readonly SceneObject _host;
    private readonly CancellationTokenSource _stop = new();

    private Routine(SceneObject host) => _host = host;

    public bool IsRunning { get; private set; }

    internal static Routine Run(SceneObject host, Func<CancellationToken, Task> work)
    {
        var routine = new Routine(host);
        // On an inactive object nothing runs, and the caller goes on.
        if (!host.IsLive)
            return routine;
        routine.IsRunning = true;
        host.Keep(routine);
        routine.Follow(work).Forget();
        return routine;
    }

    /// <summary>Ends the routine; the routine itself may call this too.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        _host.Drop(this);
        _stop.CancelFor(_host);
    }

    private async Task Follow(Func<CancellationToken, Task> work)
    {
        try
        {
            await work(_stop.Token);
        }
        finally
        {
            if (IsRunning)
            {
                IsRunning = false;
                _host.Drop(this);
            }
        }
    }
}
