namespace Vortane.Core.Battle.Client.Unit;

/// <summary>A dead bot lies for a while and sinks into the ground; one that took very high damage at once bursts.</summary>
public sealed class BotDeathEffect : UnitNetworkComponent
{
    /// <summary>Seconds in which several hits are added up.</summary>
    private const float DamageWindow = 0.3f;

    [Authored] private float _delay = 3;
    [Authored] private float _duration = 5;

    /// <summary>How deep it sinks.</summary>
    [Authored] private float _offset = 2;

    [Authored] private SceneObject _bloodExplosionEffect = null!;

    /// <summary>The share of its health that has to be lost at once for it to burst.</summary>
    [Authored] private float _bloodExplosionPercentLimit = 0.5f;

    private bool _isActivated;
    private float _health, _accumulatedDamage;
    private double _damageClearTime;
    private Routine? _sinking;

    public override void Init(BattleUnitView unitView, AudioService? audioService)
    {
        base.Init(unitView, audioService);
        var state = Unit!.UnitNetworkState;
        _health = state.Health;
        ApplyStatus(state.IsDead, isDiscrete: true);
        Subscriptions.Add<IReadOnlyHealth.Changed>(_ => CountDamage(state.Health), on => state.HealthChanged += on, off => state.HealthChanged -= off);
        Subscriptions.Add<Action>(OnBehaviourStateChanged, on => state.BehaviourStateChanged += on, off => state.BehaviourStateChanged -= off);
    }

    public override void Deinit()
    {
        base.Deinit();
        _accumulatedDamage = 0;
        _damageClearTime = 0;
        if (_isActivated && this.Exists())
            Deactivate();
    }

    private void CountDamage(float health)
    {
        var damage = _health - health;
        _health = health;
        if (damage <= 0)
            return;
        if (_damageClearTime < World.Clock.Now)
        {
            _accumulatedDamage = 0;
            _damageClearTime = World.Clock.Now + DamageWindow;
        }

        _accumulatedDamage += damage;
    }

    /// <summary>
    /// Only reacts to the last phase: a boss that changes its phase after a heavy hit is dead only for a moment.
    /// </summary>
    private void OnBehaviourStateChanged() =>
        ApplyStatus(Unit is { CurrentBehaviourState: BehaviourState.Dead, UnitNetworkState.IsInLastPhase: true }, isDiscrete: false);

    private void ApplyStatus(bool isDead, bool isDiscrete)
    {
        if (isDead == _isActivated)
            return;
        if (isDead)
            Activate(isDiscrete);
        else
            Deactivate();
    }

    /// <param name="isDiscrete">It was already dead when it came into view.</param>
    private void Activate(bool isDiscrete)
    {
        _isActivated = true;
        if (isDiscrete)
        {
            SceneObject.Active = false;
            return;
        }

        // Its death is reported before the hit that caused it.
        CountDamage(0);
        var unit = Unit!;
        if (_accumulatedDamage / unit.UnitNetworkState.MaxHealth >= _bloodExplosionPercentLimit)
        {
            SceneObject.Active = false;
            World.Copy(_bloodExplosionEffect, unit.Transform.Parent, new Pose(unit.FocusPoint, unit.Transform.Rotation));
            return;
        }

        _sinking?.Stop();
        _sinking = this.Run(Sink);
    }

    private void Deactivate()
    {
        _isActivated = false;
        _sinking?.Stop();
        Transform.LocalPosition = Vector3.Zero;
        SceneObject.Active = true;
    }

    private async Task Sink(CancellationToken token)
    {
        var (start, target) = (Transform.LocalPosition, new Vector3(0, -_offset, 0));
        await Wait.Seconds(_delay, token);
        for (var passed = 0f; passed < _duration; passed += World.Clock.Delta)
        {
            Transform.LocalPosition = Vector3.Lerp(start, target, Math.Clamp(passed / _duration, 0, 1));
            await Wait.NextFrame(token);
        }

        SceneObject.Active = false;
    }
}
