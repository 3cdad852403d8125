namespace Engine;

public static class EventExtensions
{
    /// <summary>
    /// Raises a C# event like a <see cref="SceneEvent"/>: an exception of a listener is logged, and the next one is
    /// called. This is for services that must complete what they are doing.
    /// </summary>
    public static void Raise(this Action? listeners) => Raise(listeners, static listener => listener());

    /// <inheritdoc cref="Raise(Action)"/>
    public static void Raise<T>(this Action<T>? listeners, T value) => Raise(listeners, listener => listener(value));

    /// <inheritdoc cref="Raise(Action)"/>
    public static void Raise<T1, T2>(this Action<T1, T2>? listeners, T1 first, T2 second) =>
        Raise(listeners, listener => listener(first, second));

    private static void Raise<TListener>(TListener? listeners, Action<TListener> call) where TListener : Delegate
    {
        foreach (var listener in listeners?.GetInvocationList() ?? [])
        {
            try
            {
                call((TListener)listener);
            }
            catch (Exception failure)
            {
                World.Current.Log.Exception(failure);
            }
        }
    }
}
