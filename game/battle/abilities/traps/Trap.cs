/*
 * Keeps a trap's collider, animation and player-specific parts in step with its state. WhenStarted
 * applies the current state once and then subscribes: Died and Revived switch the body, the
 * auto-destroy component and the animation, while UnitLost and UnitCaptured refresh the player
 * parts. When the auto-destroy component reports its end, Destroy is called. The subscriptions
 * outlast a return to the pool and end with the object.
 */
namespace Vortane.Core.Battle.Shared.Capturing;

/// <inheritdoc cref="ITrap"/>
public sealed class Trap : StandingObject<ITrap, TrapState>, ITrap
{
    private readonly Subscriptions _subscriptions = new();

    /// <summary>Parts that only the captured player sees, or only the others.</summary>
    [Authored, Fill(From.Own | From.Children, inactive: true)] public NetworkPlayerObjectComponent[] PlayerComponents = null!;

    [Authored, Fill(From.Own | From.Children, inactive: true)] private TrapView _view = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private TrapPhysics _physics = null!;

    public override EntityType Type => EntityType.Trap;

    public override ImpactTargetType ImpactTargetType => ImpactTargetType.Trap;

    public override IHpAutoLossConfig? HpAutoLoss => State.Config.HpAutoLoss;

    public override float BodyRadius => _physics.BodyRadius;

    public override Vector3 FocusPoint => _physics.FocusPoint;

    public Collider AimTarget => _physics.Collider;

    public ITrapPhysics Physics => _physics;

    public TrapView View => _view;

    ITrapState ITrap.State => State;
    Collider IBattleObject<ITrap>.Hitbox => _physics.Collider;

    protected override IAimTargetView TargetView => _view;

    /// <summary>
    /// Leaves the animator alone; the activating animation is played by OnRevived.
    /// </summary>
    public override void OnGet()
    {
        _physics.Enable();
        AutoDestroyComponent.Disable();
    }

    public override void OnRelease() => _view.Animator.Reset();

    /// <summary>
    /// A new copy begins with its collider on and auto-destroy off, just as one taken from the pool
    /// does.
    /// </summary>
    protected override void WhenCreated() => OnGet();

    protected override void WhenStarted()
    {
        // The trap may have died before this object started, and the events subscribed to below
        // would not tell of it.
        if (State.IsDead)
            OnDied();
        else
            OnRevived();
        UpdatePlayerComponents();
        _subscriptions.Add(OnDied, on => State.Died += on, off => State.Died -= off);
        _subscriptions.Add(OnRevived, on => State.Revived += on, off => State.Revived -= off);
        _subscriptions.Add<ITrapState.UnitAction>(OnUnitChanged, on => State.UnitLost += on, off => State.UnitLost -= off);
        _subscriptions.Add<ITrapState.UnitAction>(OnUnitChanged, on => State.UnitCaptured += on, off => State.UnitCaptured -= off);
        _subscriptions.Add(AutoDestroyComponent.DestroyComponent!.Destroyed, Destroy);
    }

    protected override void OnDestroyed() => _subscriptions.Dispose();

    private void OnDied()
    {
        _physics.Disable();
        AutoDestroyComponent.Enable();
        _view.Animator.PlayDeactivating();
    }

    private void OnRevived()
    {
        _physics.Enable();
        AutoDestroyComponent.Disable();
        _view.Animator.PlayActivating();
    }

    /// <summary>
    /// Ignores the id that it is given and has State read instead, so one handler serves both loss
    /// and capture.
    /// </summary>
    private void OnUnitChanged(uint unitId) => UpdatePlayerComponents();

    private void UpdatePlayerComponents()
    {
        // An empty trap has the id 0, which is passed on as well and so takes the last captive's
        // id off the parts.
        foreach (var component in PlayerComponents)
            component.NetId = State.CapturedUnitId;
    }
}
