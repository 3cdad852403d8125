namespace Engine;

public static class EventExtensions
{
    /// <summary>
    /// Raises a C# event like a <see cref="SceneEvent"/>: an exception of a listener is logged, and the next one is
    /// called. This is for services that must complete what they are doing.
    /// </summary>
    public static void Tell(this Action? listeners) => Tell(listeners, static listener => listener());

    /// <inheritdoc cref="Tell(Action)"/>
    public static void Tell<T>(this Action<T>? listeners, T value) => Tell(listeners, listener => listener(value));

    /// <inheritdoc cref="Tell(Action)"/>
    public static void Tell<T1, T2>(this Action<T1, T2>? listeners, T1 first, T2 second) => Tell(listeners, listener => listener(first, second));

    private static void Tell<TListener>(TListener? listeners, Action<TListener> tell) where TListener : Delegate
    {
        foreach (var listener in listeners?.GetInvocationList() ?? [])
        {
            try
            {
                tell((TListener)listener);
            }
            catch (Exception failure)
            {
                World.Current.Log.Exception(failure);
            }
        }
    }
}
