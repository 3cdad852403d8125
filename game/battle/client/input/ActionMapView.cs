namespace Vortane.Core.Systems.Input;

/// <summary>A map of actions, and the objects that get all its events.</summary>
/// <typeparam name="TCallbacks">Has a method for each action.</typeparam>
public abstract class ActionMapView<TCallbacks>(InputMap map) where TCallbacks : class
{
    private readonly List<TCallbacks> _instances = [];
    private readonly Dictionary<TCallbacks, Subscriptions> _subscriptions = new(ReferenceEqualityComparer.Instance);

    public bool Enabled => map.Enabled;

    public static implicit operator InputMap(ActionMapView<TCallbacks> view) => view.Get();

    public InputMap Get() => map;

    public void Enable() => map.Enable();

    public void Disable() => map.Disable();

    /// <summary>Adding an object again has no effect.</summary>
    public void AddCallbacks(TCallbacks? instance)
    {
        if (instance is null || _instances.Contains(instance))
            return;
        _instances.Add(instance);
        if (!_subscriptions.TryGetValue(instance, out var subscriptions))
            _subscriptions[instance] = subscriptions = new Subscriptions();
        Subscribe(instance, (action, callback) =>
        {
            subscriptions.Add<Action<InputAction>>(of => callback(new(of, ActionPhase.Started)), on => action.Started += on, off => action.Started -= off);
            subscriptions.Add<Action<InputAction>>(of => callback(new(of, ActionPhase.Performed)), on => action.Performed += on, off => action.Performed -= off);
            subscriptions.Add<Action<InputAction>>(of => callback(new(of, ActionPhase.Canceled)), on => action.Canceled += on, off => action.Canceled -= off);
        });
    }

    /// <summary>The object gets no more events, but stays in the list of known objects.</summary>
    public void UnregisterCallbacks(TCallbacks instance)
    {
        if (_subscriptions.Remove(instance, out var subscriptions))
            subscriptions.Dispose();
    }

    public void RemoveCallbacks(TCallbacks instance)
    {
        if (_instances.Remove(instance))
            UnregisterCallbacks(instance);
    }

    /// <summary>Replaces all other objects; null removes them.</summary>
    public void SetCallbacks(TCallbacks? instance)
    {
        _instances.ForEach(UnregisterCallbacks);
        _instances.Clear();
        AddCallbacks(instance);
    }

    protected abstract void Subscribe(TCallbacks instance, Action<InputAction, Action<ActionContext>> subscribe);
}
