namespace Vortane.Core.Network.Server;

/// <summary>Turns the events of a totem and of the unit that it belongs to into four events.</summary>
public sealed class TotemLifecycleObservable : IDisposable
{
    private readonly Subscriptions _subscriptions = new();
    private readonly ITotem _totem;

    public TotemLifecycleObservable(ITotem totem, UnitNetwork hostUnit)
    {
        _totem = totem;
        _subscriptions.Add(OnDied, on => totem.State.Died += on, off => totem.State.Died -= off);
        _subscriptions.Add(OnReleased, on => totem.ReadyForRelease += on, off => totem.ReadyForRelease -= off);
        _subscriptions.Add(OnDestroyed, on => totem.Destroyed += on, off => totem.Destroyed -= off);
        _subscriptions.Add(hostUnit.Destroyed, OnUnhosted);
    }

    public event Action<ITotem>? Died;

    /// <summary>It has finished; its pool has taken it back.</summary>
    public event Action<ITotem>? Released;

    public event Action<ITotem>? Destroyed;

    /// <summary>The unit that it belongs to is gone.</summary>
    public event Action<ITotem>? Unhosted;

    public void Dispose() => _subscriptions.Dispose();

    private void OnDied() => Died?.Invoke(_totem);

    private void OnReleased(IAutoReleased _) => Released?.Invoke(_totem);

    private void OnDestroyed(IDestroyable _) => Destroyed?.Invoke(_totem);

    private void OnUnhosted() => Unhosted?.Invoke(_totem);
}
