namespace Engine;

/// <summary>
/// What somebody listens to, so that one call ends all of it. Who lives as long as the event itself, such as a screen
/// with the buttons on it, needs none: both go together.
/// </summary>
public sealed class Subscriptions : IDisposable
{
    private readonly List<Action> _ends = [];

    public void Add<TListener>(Listeners<TListener> @event, TListener listener) where TListener : Delegate
    {
        @event.Add(listener);
        _ends.Add(() => @event.Remove(listener));
    }

    /// <summary>For an event of C#: <c>Add(OnDied, on => unit.Died += on, off => unit.Died -= off)</c>.</summary>
    public void Add<TListener>(TListener listener, Action<TListener> attach, Action<TListener> detach) where TListener : Delegate
    {
        attach(listener);
        _ends.Add(() => detach(listener));
    }

    /// <summary>Detaches all. New ones may be added afterwards.</summary>
    public void Dispose()
    {
        foreach (var end in _ends)
            end();
        _ends.Clear();
    }
}
