/*
 * Redraws a health bar from the state beside it at the start and after each change of health,
 * until it is destroyed.
 */
namespace Vortane.Core.Battle.Shared;

/// <summary>Shows the health of an object that can be shot down.</summary>
public abstract class StandingObjectHealthBar<TState> : SceneComponent where TState : SceneComponent, IReadOnlyHealth
{
    private readonly Subscriptions _subscriptions = new();

    [field: Authored] public Bar HealthBar { get; private set; } = null!;

    [field: Authored, Fill(From.Own)] public TState State { get; private set; } = null!;

    /// <summary>
    /// The difference is ignored, as the bar is set from the current totals; that is why
    /// WhenStarted can pass 0.
    /// </summary>
    public void UpdateHealth(float difference) => HealthBar.Set(State.Health, State.MaxHealth);

    protected override void WhenStarted()
    {
        _subscriptions.Add<IReadOnlyHealth.Changed>(UpdateHealth, on => State.HealthChanged += on, off => State.HealthChanged -= off);
        UpdateHealth(0);
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();
}
