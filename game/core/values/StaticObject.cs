namespace Vortane.Infrastructure;

/// <summary>One object for each type and world, reachable from everywhere, such as what a reconnect needs.</summary>
public static class StaticObject<T> where T : class
{
    /// <summary>Setting null clears it. Reading it when there is none is an error: check <see cref="HasValue"/> first.</summary>
    [AllowNull]
    public static T Instance
    {
        get => World.Current.Slot<Slot>().Instance ?? throw new InvalidOperationException($"Object of type {typeof(T)} not registered");
        set => World.Current.Slot<Slot>().Instance = value;
    }

    public static bool HasValue() => World.Current.Slot<Slot>().Instance is not null;

    private sealed class Slot
    {
        public T? Instance;
    }
}
