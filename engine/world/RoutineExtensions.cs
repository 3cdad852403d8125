namespace Engine;

public static class RoutineExtensions
{
    /// <summary>Starts work that ends with the component's object or its deactivation. The first part runs inside the call.</summary>
    public static Routine Run(this SceneComponent component, Func<CancellationToken, Task> work) => Routine.Run(component.SceneObject, work);

    /// <summary>Does something once, scaled seconds from now, unless the component is destroyed or the result cancelled.</summary>
    public static CancellationTokenSource After(this SceneComponent component, float seconds, Action action) =>
        Repeat(component, seconds, action, once: true);

    /// <summary>Does something again and again until the component is destroyed or the result cancelled.</summary>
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
            // Cancellation and the component's end are tested after the wait and don't interrupt it: a cancelled wait
            // costs an exception, and a long-lived component would gather the token registrations of all its calls.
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
