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

    /// <summary>
    /// Returns it to its pool. Call this before its parent object is destroyed, or the effect is destroyed too.
    /// </summary>
    public void InvokeReadyForRelease() => _readyForReleaseAction?.Invoke(this);

    protected virtual void OnGet()
    {
    }

    protected virtual void OnRelease()
    {
    }
}
