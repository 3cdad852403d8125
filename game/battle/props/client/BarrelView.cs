/*
 * Switches a barrel's model, fire, explosion and health bar according to the target's events.
 * Changes of health go to ShowHealth, while the fall and the respawn go to Show. Init subscribes
 * first and then draws the present state once, without an explosion if the barrel is already gone.
 */
namespace Vortane.Core.Battle.Client.ShootingTarget;

/// <summary>A barrel that is whole, burns, or has gone off.</summary>
public sealed class BarrelView : ShootingTargetView
{
    private readonly Subscriptions _subscriptions = new();

    [Authored] private SceneObject _renderObject = null!;
    [Authored] private SceneObject _explosionFxObject = null!;
    [Authored] private SceneObject _fireFxObject = null!;
    [Authored] private Bar? _healthBar;

    /// <summary>It burns at this share of its health and below.</summary>
    [Authored] private float _hpRatioToEnableFireFx;

    private ShootingTargetNetwork _target = null!;

    public override void Init(ShootingTargetNetwork target, SharedDependencies sharedDependencies)
    {
        _target = target;
        // Subscriptions gets the handler once and passes it to both actions, so the same lambda
        // that was added can be removed again.
        _subscriptions.Add<Action<ShootingTargetNetwork>>(_ => Show(false, exploding: true), on => target.OnDeath += on, off => target.OnDeath -= off);
        _subscriptions.Add<Action<ShootingTargetNetwork>>(_ => Show(true, exploding: false), on => target.OnRespawn += on, off => target.OnRespawn -= off);
        _subscriptions.Add<IReadOnlyHealth.Changed>(OnHealthChanged, on => target.HealthChanged += on, off => target.HealthChanged -= off);
        // When a client joins late, the barrel may already be destroyed.
        if (target.IsDead)
            Show(false, exploding: false);
        else
            ShowHealth();
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void OnHealthChanged(float difference)
    {
        // A barrel without health stands for a moment until it explodes. It keeps its last look
        // during that time, and Show then sets the bar to 0.
        if (!_target.IsDead)
            ShowHealth();
    }

    private void ShowHealth()
    {
        _healthBar?.Set(_target.Health, _target.MaxHealth);
        // No health bar while the barrel is undamaged.
        if (_target.IsHealthFull)
            _healthBar?.Fader.FadeInstantly();
        // With a limit of 0.5 and a maximum of 80, the fire starts at 40 health but not at 41. It
        // goes out again if health rises above the limit.
        _fireFxObject.Active = _target.Health / _target.MaxHealth <= _hpRatioToEnableFireFx;
    }

    private void Show(bool standing, bool exploding)
    {
        if (!standing)
            _healthBar?.SetCurrent(0);
        // Fire is off in both cases: a fallen barrel has nothing left to burn, and a restored one
        // starts whole.
        _renderObject.Active = standing;
        _fireFxObject.Active = false;
        _explosionFxObject.Active = exploding;
    }
}
