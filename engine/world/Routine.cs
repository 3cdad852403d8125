namespace Engine;

/// <summary>
/// Asynchronous work of a scene object. It is cancelled when the object is deactivated or destroyed, but not when its
/// component is switched off. The work has to pass the token that it gets to everything it awaits.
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
        // On an inactive object nothing runs, which is no error.
        if (!host.IsLive)
            return routine;
        routine.IsRunning = true;
        host.Keep(routine);
        routine.Follow(work).Forget();
        return routine;
    }

    /// <summary>Cancels the routine. It can also call this itself.</summary>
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
