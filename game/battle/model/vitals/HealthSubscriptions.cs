/*
 * Ties a listener for health to the lifetime of a Subscriptions object. The listener is attached
 * on creation and detached from both events on disposal; it is not called at the start, so the
 * caller shows the first value itself.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public static class HealthSubscriptions
{
    /// <summary>Listens to changes of both the health and its maximum.</summary>
    public static void AddHealth(this Subscriptions subscriptions, IReadOnlyHealth health, Action changed) =>
        subscriptions.Add(new HealthSubscription(health, changed));

    private sealed class HealthSubscription : IDisposable
    {
        private readonly IReadOnlyHealth _health;
        /// <summary>
        /// Kept in a field because removal needs the same delegate that was added; a new lambda
        /// would not match.
        /// </summary>
        private readonly IReadOnlyHealth.Changed _listener;

        public HealthSubscription(IReadOnlyHealth health, Action changed)
        {
            (_health, _listener) = (health, _ => changed());
            _health.HealthChanged += _listener;
            _health.MaxHealthChanged += _listener;
        }

        public void Dispose()
        {
            _health.HealthChanged -= _listener;
            _health.MaxHealthChanged -= _listener;
        }
    }
}
