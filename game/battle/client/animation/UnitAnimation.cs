/*
 * Translates the state of a unit into animator parameters in two ways. Frame calls Animate, which
 * polls movement, shooting, stun and casts, while events subscribed to in Init report attacks,
 * actions and changes of behaviour as they happen. Both ways set triggers through SetTrigger,
 * which withdraws those set since the last Animate, so the latest wins. _isDead is shared by the
 * event handlers and keeps a fallen unit from being animated as if it stood.
 */
namespace Vortane.Core.Battle.Client.Unit;

/// <summary>Animates the view of a unit as the unit moves, fights, is hit, falls and gets up.</summary>
public class UnitAnimation : UnitNetworkComponent
{
    private const float MoveLerpSpeed = 10;
    private const int MeleeVariants = 3;

    [Authored, Fill(From.Own | From.Children)] private Animator _animator = null!;

    /// <summary>Movement is measured relative to it.</summary>
    [Authored, Fill(From.Own)] private Transform _transform = null!;

    [Authored] private string _specialImpactAnimationName = "Special";
    [Authored] private string _specialImpactUpperAnimationName = "SpecialUpper";

    /// <summary>
    /// Triggers set since the last Animate began, by hash here and by name below; only these can
    /// still be withdrawn.
    /// </summary>
    private readonly List<int> _activeTriggerIds = [];
    private readonly List<string> _activeTriggerNames = [];
    private readonly List<int> _abilityAnimationHashes = [];
    /// <summary>
    /// Whether the current cast of each ability has been shown; same indexes as
    /// _abilityAnimationHashes.
    /// </summary>
    private bool[] _isAbilityAnimation = [];
    private bool _isDead, _isUltimateAnimation, _isSpecialAnimation;
    private int _meleeAttackKey;
    private Vector3 _currentMove;

    public Body? Rigidbody => Unit?.PhysicsBody;

    public int UltimateAnimationHash { get; private set; }

    public int SpecialAnimationHash { get; private set; }

    public IReadOnlyList<int> AbilityAnimationHashes => _abilityAnimationHashes;

    protected Animator Animator => _animator;

    public override void Init(BattleUnitView unitView, AudioService? audioService)
    {
        base.Init(unitView, audioService);
        // With the flags cleared, a cast that is already running is shown by the next Animate.
        _isDead = _isUltimateAnimation = _isSpecialAnimation = false;
        _currentMove = Vector3.Zero;
        _activeTriggerIds.Clear();
        _activeTriggerNames.Clear();
        var unit = Unit!;
        if (unit.MeleeWeapon is { } melee)
            _meleeAttackKey = Animator.HashOf(melee.AnimationKey);
        FindCastAnimations(unit.UnitNetworkState.PropertiesProvider?.Impacts);
        // A unit that is dead already may raise no further event, so its fall has to be started
        // here.
        if (unit.UnitNetworkState.IsDead)
            Fall();
        if (SceneObject.ActiveInScene)
            this.Run(Rewind);
        // Kept in locals so that unsubscribing reaches the same objects as subscribing, even if
        // Unit has changed by then.
        var (state, actions) = (unit.UnitNetworkState, unit.UnitActionState);
        Subscriptions.Add<Action>(OnSingleAttacked, on => state.SingleAttacked += on, off => state.SingleAttacked -= off);
        Subscriptions.Add<Action>(OnBehaviourStateChanged, on => state.BehaviourStateChanged += on, off => state.BehaviourStateChanged -= off);
        Subscriptions.Add<Action<UnitActionConfig>>(OnActionBegun, on => actions.ActionBegun += on, off => actions.ActionBegun -= off);
    }

    protected override void Frame()
    {
        if (Unit.Exists())
            Animate(Unit);
    }

    /// <summary>
    /// An override has to call this one, as HumanoidAnimation does, or the trigger lists are not
    /// emptied each frame.
    /// </summary>
    protected virtual void Animate(UnitNetwork unit)
    {
        // Triggers that are already set stay set until the animator has used them.
        _activeTriggerIds.Clear();
        _activeTriggerNames.Clear();
        var speedMultiplier = unit.UnitNetworkEffects.Params.MoveSpeedMultiplier;
        // With a speed of 5 and a multiplier of 1.2, full is 6, so a unit running forward at 6
        // gets Forward 1, not 1.2.
        var full = speedMultiplier * (unit.UnitNetworkState.PropertiesProvider?.Speed ?? 0);
        // A unit that can't walk has a speed of 0, by which nothing can be divided.
        var move = full.Near(0) ? Vector3.Zero : _transform.DirectionToLocal(unit.PhysicsBody.Velocity) / full;
        // A frame of 0.02 seconds closes a fifth of the gap; from 0.1 seconds on, the clamp closes
        // all of it without overshooting.
        _currentMove = Vector3.Lerp(_currentMove, move, Math.Clamp(World.Clock.Delta * MoveLerpSpeed, 0, 1));
        _animator.Set(AnimatorKeys.Forward, _currentMove.Z);
        _animator.Set(AnimatorKeys.Strafe, _currentMove.X);
        _animator.Set(AnimatorKeys.MoveSpeedMultiplier, speedMultiplier);
        _animator.Set(AnimatorKeys.IsAttacking, unit.ShootingLogic.InProcess);
        _animator.Set(AnimatorKeys.IsStun, unit.CurrentBehaviourState == BehaviourState.Stun);
        if (unit.ImpactRoster is not { } roster)
            return;
        // If several casts begin in the same frame, the last call wins: an ability over the
        // special, and the special over the ultimate.
        ShowCast(roster.Ultimate, UltimateAnimationHash, ref _isUltimateAnimation);
        ShowCast(roster.Special, SpecialAnimationHash, ref _isSpecialAnimation);
        // The hashes were counted in Init from another list than this roster, so both lengths
        // limit the loop.
        for (var i = 0; i < _isAbilityAnimation.Length && i < roster.Abilities.Count; i++)
            ShowCast(roster.Abilities[i], _abilityAnimationHashes[i], ref _isAbilityAnimation[i]);
    }

    /// <summary>Starts at a random point, so that units that were spawned together don't move in step.</summary>
    private async Task Rewind(CancellationToken token)
    {
        await Wait.EndOfFrame(token);
        _animator.Advance(World.Sparks.Range(5f, 6f));
    }

    private void FindCastAnimations(IReadOnlyUnitImpactRoster? impacts)
    {
        _abilityAnimationHashes.Clear();
        if (impacts is not null)
        {
            UltimateAnimationHash = CanMove(impacts.Ultimate) ? AnimatorKeys.UltimateUpper : AnimatorKeys.Ultimate;
            SpecialAnimationHash = Animator.HashOf(CanMove(impacts.Special) ? _specialImpactUpperAnimationName : _specialImpactAnimationName);
            for (var i = 0; i < impacts.Abilities.Count; i++)
                _abilityAnimationHashes.Add(CanMove(impacts.Abilities[i]) ? AnimatorKeys.GetAbilityUpper(i) : AnimatorKeys.GetAbility(i));
        }

        // The length has to match the hashes, because Animate uses one index for both.
        _isAbilityAnimation = new bool[_abilityAnimationHashes.Count];
    }

    /// <summary>
    /// An impact without a config counts as one that keeps the unit in place.
    /// </summary>
    private static bool CanMove(IReadOnlyUnitImpactData data) => data.Config is { CanMove: true };

    /// <summary>Called once for each cast.</summary>
    private void ShowCast(IClientImpactModel model, int animation, ref bool isShown)
    {
        // Only the change from false to true sets the trigger: false, true, true, false, true
        // gives two.
        var isCasting = model.IsCasting;
        if (isCasting && !isShown)
            SetTrigger(animation);
        isShown = isCasting;
    }

    private void OnBehaviourStateChanged()
    {
        var state = Unit!.CurrentBehaviourState;
        // Getting up comes before the new state, so a strike that directly follows death replaces
        // the Respawn trigger.
        if (state != BehaviourState.Dead && _isDead)
        {
            _isDead = false;
            SetTrigger(AnimatorKeys.Respawn);
        }

        if (state == BehaviourState.Dead)
            Fall();
        else if (state == BehaviourState.MeleeAttack)
            Strike();
    }

    private void Fall()
    {
        // A death action may have marked the unit already; its own animation then isn't replaced
        // by the general one.
        if (_isDead)
            return;
        // Has to come before SetTrigger, as it resets every trigger, including one just set.
        MarkAsDead();
        SetTrigger(AnimatorKeys.Death);
    }

    private void MarkAsDead()
    {
        _isDead = true;
        // Any that is still set would raise the unit at once: that of a hit just before, or that of getting up, if the
        // unit fell and got up again within one frame.
        _animator.ResetTriggers();
    }

    private void Strike()
    {
        SetTrigger(_meleeAttackKey);
        // Halving spreads the variants evenly: 0 stays 0, 1 becomes 0.5 and 2 becomes 1.
        _animator.Set(AnimatorKeys.AttackState, World.Sparks.Range(0, MeleeVariants) * 0.5f);
    }

    private void OnSingleAttacked()
    {
        if (!_isDead)
            SetTrigger(AnimatorKeys.SingleAttack);
    }

    private void OnActionBegun(UnitActionConfig action)
    {
        // Marking first makes Fall return early when the Dead state follows. Other actions are
        // dropped while the unit is dead.
        if (action.IsDeath)
            MarkAsDead();
        else if (_isDead)
            return;
        SetTrigger(action.AnimationTrigger);
    }

    private void SetTrigger(int id)
    {
        // Earlier triggers are withdrawn before the new one is recorded, or it would be reset
        // along with them.
        ResetTriggers();
        _activeTriggerIds.Add(id);
        _animator.Trigger(id);
    }

    private void SetTrigger(string name)
    {
        // Clears hashes as well as names, since the earlier trigger may have been set by either
        // overload.
        ResetTriggers();
        _activeTriggerNames.Add(name);
        _animator.Trigger(name);
    }

    /// <summary>Of several triggers in one frame, only the last one is used.</summary>
    private void ResetTriggers()
    {
        foreach (var id in _activeTriggerIds)
            _animator.ResetTrigger(id);
        foreach (var name in _activeTriggerNames)
            _animator.ResetTrigger(name);
        _activeTriggerIds.Clear();
        _activeTriggerNames.Clear();
    }
}
