namespace Vortane.Core.Battle.Shared.Unit;

public static class HealthSubscriptions
{
    /// <summary>Hears of whatever changes: the health that is there, or the most that there can be.</summary>
    public static void AddHealth(this Subscriptions subscriptions, IReadOnlyHealth health, Action changed)
    {
        IReadOnlyHealth.Changed listener = _ => changed();
        subscriptions.Add(listener, on => health.HealthChanged += on, off => health.HealthChanged -= off);
        subscriptions.Add(listener, on => health.MaxHealthChanged += on, off => health.MaxHealthChanged -= off);
    }
}
