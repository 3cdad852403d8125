namespace Vortane.Core;

/// <summary>
/// The base of the game's scene components: others can switch it and watch it being switched. Unlike the engine's flag
/// alone, <see cref="Enable"/> and <see cref="Disable"/> act on an inactive object too; when that is activated later,
/// an enabled component becomes enabled once more.
/// </summary>
public abstract class Component : SceneComponent, IEnabling
{
    /// <summary>The heading of the two events in an editor.</summary>
    public const string ComponentEventsGroup = "Component Events";

    private CancellationTokenSource? _waitCts;

    /// <summary>The component's own flag, whether its object is active or not.</summary>
    public virtual bool IsEnabled => SwitchedOn;

    [field: Authored] public virtual SceneEvent Enabled { get; set; } = new();

    [field: Authored] public virtual SceneEvent Disabled { get; set; } = new();

    [Callable]
    public virtual void Enable() => SetEnabled(true);

    [Callable]
    public virtual void Disable() => SetEnabled(false);

    /// <summary>
    /// Waits for the delay in game time first. Switching the component meanwhile cancels the wait and its task: await
    /// it with <see cref="Engine.TaskExtensions.OrCancelled(Task)"/>.
    /// </summary>
    public Task EnableWithDelay(TimeSpan delay) => SetEnabledWithDelay(true, delay);

    /// <inheritdoc cref="EnableWithDelay"/>
    public Task DisableWithDelay(TimeSpan delay) => SetEnabledWithDelay(false, delay);

    /// <summary>Runs first whenever the component becomes enabled.</summary>
    protected virtual void OnEnabled()
    {
    }

    /// <summary>Runs first whenever the component becomes disabled.</summary>
    protected virtual void OnDisabled()
    {
    }

    protected sealed override void WhenEnabled()
    {
        OnEnabled();
        StopWaiting();
        Enabled.Invoke();
    }

    protected sealed override void WhenDisabled()
    {
        OnDisabled();
        StopWaiting();
        Disabled.Invoke();
    }

    private void SetEnabled(bool enabled)
    {
        StopWaiting();
        if (!this.Exists())
            return;
        SwitchedOn = enabled;
        if (!SceneObject.ActiveInScene)
            InvokeActualStateManually();
    }

    /// <summary>On an inactive object the engine calls no hook, so it is done here.</summary>
    private void InvokeActualStateManually()
    {
        if (IsEnabled)
            WhenEnabled();
        else
            WhenDisabled();
    }

    private async Task SetEnabledWithDelay(bool enabled, TimeSpan delay)
    {
        StopWaiting();
        _waitCts = new CancellationTokenSource();
        await Wait.Seconds(delay.TotalSeconds, _waitCts.Token);
        if (this.Exists() && SceneObject.Exists())
            SetEnabled(enabled);
    }

    private void StopWaiting() => Cancellation.End(ref _waitCts);
}
