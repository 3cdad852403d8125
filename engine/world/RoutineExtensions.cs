namespace Engine;

public static class RoutineExtensions
{
    /// <summary>
    /// Starts asynchronous work that is cancelled when the component's object is deactivated or destroyed. The work
    /// runs up to its first wait within this call.
    /// </summary>
    public static Routine Run(this SceneComponent component, Func<CancellationToken, Task> work) => Routine.Run(component.SceneObject, work);

    /// <summary>
    /// Calls an action once after some scaled seconds, unless the component is destroyed or the result is cancelled.
    /// </summary>
    public static CancellationTokenSource After(this SceneComponent component, float seconds, Action action) =>
        Repeat(component, seconds, action, once: true);

    /// <summary>Calls an action repeatedly until the component is destroyed or the result is cancelled.</summary>
    public static CancellationTokenSource Every(this SceneComponent component, float seconds, Action action) =>
        Repeat(component, seconds, action, once: false);

    private static CancellationTokenSource Repeat(SceneComponent component, float seconds, Action action, bool once)
    {
        var stop = new CancellationTokenSource();
        Loop(component, seconds, action, once, stop.Token).Forget();
        return stop;
    }

    private static async Task Loop(SceneComponent component, float seconds, Action action, bool once, CancellationToken token)
    {
        do
        {
            // Cancellation and the end of the component are tested after the wait and don't interrupt it, because a
            // cancelled wait costs an exception, and the token registrations of all calls would add up in a long-lived
            // component.
            await Wait.Seconds(seconds);
            if (token.IsCancellationRequested || !component.Exists())
                return;
            try
            {
                action();
            }
            catch (Exception failure)
            {
                component.World.Log.Exception(failure, component.ToString());
            }
        }
        while (!once && !token.IsCancellationRequested);
    }
}
