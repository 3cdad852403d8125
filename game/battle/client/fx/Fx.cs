namespace Vortane.Core.Battle.Client.FX;

/// <summary>A short effect from a pool. It starts by itself when it is activated, and goes back when it has ended.</summary>
public abstract class Fx : SceneComponent, IPoolObject, IAutoReleased
{
    private Action<IAutoReleased>? _readyForReleaseAction;

    event Action<IAutoReleased>? IAutoReleased.ReadyForRelease
    {
        add => _readyForReleaseAction += value;
        remove => _readyForReleaseAction -= value;
    }

    void IPoolObject.OnGet() => OnGet();

    void IPoolObject.OnRelease() => OnRelease();

    /// <summary>Sends it back. Whoever takes away what it hangs on calls this first, or it would go with it.</summary>
    public void InvokeReadyForRelease() => _readyForReleaseAction?.Invoke(this);

    protected virtual void OnGet()
    {
    }

    protected virtual void OnRelease()
    {
    }
}
