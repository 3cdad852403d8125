/*
 * Drives the animator from what the unit does. Init ties the component to a unit and subscribes to
 * its actions and behaviour states, which fire triggers; Frame measures how far the unit has moved
 * and sets the walk from that.
 */
namespace Vortane.Core;

/// <summary>Lets the figure of a unit walk as fast as the unit goes, and be heard; it dodges, strikes, falls and rises with it.</summary>
public sealed class UnitWalkAnimation : UnitNetworkComponent
{
    [Authored, Fill(From.Own | From.Children)] private Animator _animator = null!;
    [Authored] private SoundClip[] _steps = [];
    [Authored] private ParticleSystem _dust = null!;

    private readonly Subscriptions _subscriptions = new();
    private UnitNetwork? _unit;
    private Footsteps? _footsteps;
    private Vector3 _lastPosition;
    private Vector2 _speed;
    private bool _isLying;

    public override void Init(BattleUnitView unitView, AudioService? audioService)
    {
        _unit = unitView.UnitNetwork;
        // Without this the first frame would take the way from the old position for a sprint.
        _lastPosition = _unit!.Position;
        _footsteps ??= _animator.SceneObject.Add<Footsteps>();
        _footsteps.Init(audioService, _steps, _dust);
        var (state, actions) = (_unit.UnitNetworkState, _unit.UnitActionState);
        // Drops the handlers of an earlier Init, or they would go on reacting beside the new ones.
        _subscriptions.Dispose();
        _subscriptions.Add<Action<UnitActionConfig>>(action => _animator.Trigger(action.AnimationTrigger), on => actions.ActionBegun += on, off => actions.ActionBegun -= off);
        _subscriptions.Add<Action>(OnBehaviourStateChanged, on => state.BehaviourStateChanged += on, off => state.BehaviourStateChanged -= off);
        // Starts from standing: the call below then gives a dead unit "Death" at once, and a
        // living one neither trigger.
        _isLying = false;
        OnBehaviourStateChanged();
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    protected override void Frame()
    {
        // Seen from its way: so it is the same on every side.
        var passed = World.Clock.Delta;
        if (passed <= 0 || !_unit.Exists())
            return;
        var way = _unit.Transform.DirectionToLocal(_unit.Position - _lastPosition) / passed;
        _lastPosition = _unit.Position;
        // Closes part of the gap each frame: at 1/60 second a fifth, so from 0 towards 5 it
        // reaches 1, then 1.8. From 1/12 second on, the cap of 1 lands on the target instead of
        // going past it.
        _speed += (new Vector2(way.X, way.Z) - _speed) * Math.Min(passed * 12, 1);
        var full = _unit.UnitNetworkState.PropertiesProvider?.Speed ?? 1;
        var part = _speed / full;
        // Caps the length at 1 when the unit moves faster than its speed property. The multiplier
        // below thus stays within 1.35; at 4 of 5 it is 1.28.
        if (part.Length() > 1)
            part = Vector2.Normalize(part);
        _animator.Set("Forward", part.Y);
        _animator.Set("Strafe", part.X);
        // Quick feet for short legs, or they would slide.
        _animator.Set("MoveSpeedMultiplier", 1 + 0.35f * part.Length());
    }

    private void OnBehaviourStateChanged()
    {
        var state = _unit!.CurrentBehaviourState;
        _animator.Set("IsStun", state == BehaviourState.Stun);
        if (state == BehaviourState.MeleeAttack)
            _animator.Trigger("Melee");
        // Goes on only when pose and state disagree: Dead after Dead gives nothing, another state
        // after Dead gives "Respawn".
        if (_isLying == (state == BehaviourState.Dead))
            return;
        _isLying = !_isLying;
        _animator.Trigger(_isLying ? "Death" : "Respawn");
    }
}
