/*
 * Draws a hero's picture and keeps a health bar in step with a unit's network state. Init can be
 * called again for another unit, as it first drops the subscriptions to the last one.
 */
namespace Vortane.Core.UI.Hud;

/// <summary>A hero's picture, with the remaining health when it is shown in a battle.</summary>
public sealed class HeroAvatar : SceneComponent
{
    private readonly Subscriptions _subscriptions = new();

    [Authored] private Image _heroImage = null!;
    [Authored, Fill(From.Children, inactive: true)] private Bar _healthBar = null!;

    public void Init(UnitNetworkState state)
    {
        _subscriptions.Dispose();
        _healthBar.Set(state.Health, state.MaxHealth);
        // While the state has no config yet, the picture stays as it was.
        if (state.UnitConfig is { } config)
            Init(config);
        // The handlers ignore the event's arguments and read the state itself. Each one updates
        // one half, and the bar keeps the other.
        _subscriptions.Add<IReadOnlyHealth.Changed>(_ => _healthBar.SetCurrent(state.Health), on => state.HealthChanged += on, off => state.HealthChanged -= off);
        _subscriptions.Add<IReadOnlyHealth.Changed>(_ => _healthBar.SetMax(state.MaxHealth), on => state.MaxHealthChanged += on, off => state.MaxHealthChanged -= off);
    }

    public void Init(UnitConfig unitConfig) => _heroImage.Sprite = unitConfig.Sprite;

    protected override void WhenDestroyed() => _subscriptions.Dispose();
}
