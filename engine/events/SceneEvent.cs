namespace Engine;

/// <summary>
/// An event of a component, for code and for calls from content. An exception of a listener is logged, and the next one
/// is called. With a C# event, the exception would reach the code that raises it.
/// </summary>
public sealed class SceneEvent : Listeners<Action>
{
    public void Invoke() => Raise(0, static (listener, _) => listener());
}

/// <inheritdoc cref="SceneEvent"/>
public sealed class SceneEvent<T> : Listeners<Action<T>>
{
    public void Invoke(T value) => Raise(value, static (listener, value) => listener(value));
}

/// <inheritdoc cref="SceneEvent"/>
public sealed class SceneEvent<T1, T2> : Listeners<Action<T1, T2>>
{
    public void Invoke(T1 first, T2 second) =>
        Raise((first, second), static (listener, values) => listener(values.first, values.second));
}

/// <inheritdoc cref="SceneEvent"/>
public sealed class SceneEvent<T1, T2, T3> : Listeners<Action<T1, T2, T3>>
{
    public void Invoke(T1 first, T2 second, T3 third) =>
        Raise((first, second, third), static (listener, values) => listener(values.first, values.second, values.third));
}
