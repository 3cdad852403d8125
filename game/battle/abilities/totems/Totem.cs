/*
 * Keeps a totem's collider, auto-destroy component and animation in step with whether it is dead.
 * UpdateState does this from State.IsDead, and runs when the totem leaves its pool, when it
 * starts, and when its health changes or its state is initialized. Once the auto-destroy component
 * reports its end, Destroy is called.
 */
namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="ITotem"/>
public sealed class Totem : StandingObject<ITotem, TotemState>, ITotem
{
    private readonly Subscriptions _subscriptions = new();

    [Authored, Fill(From.Own | From.Children, inactive: true)] private TotemView _view = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private TotemPhysics _physics = null!;

    public override EntityType Type => EntityType.Totem;

    public override ImpactTargetType ImpactTargetType => ImpactTargetType.Totem;

    /// <summary>
    /// Null while the state has no config.
    /// </summary>
    public override IHpAutoLossConfig? HpAutoLoss => State.Config?.HpAutoLoss;

    public override float BodyRadius => _physics.BodyRadius;

    public override Vector3 FocusPoint => _physics.FocusPoint;

    public Collider AimTarget => _physics.Collider;

    public ITotemPhysics Physics => _physics;

    public TotemView View => _view;

    ITotemState ITotem.State => State;
    Collider IBattleObject<ITotem>.Hitbox => _physics.Collider;

    protected override IAimTargetView TargetView => _view;

    public override void OnGet() => UpdateState();

    public override void OnRelease() => _view.Animator.Reset();

    protected override void WhenStarted()
    {
        _subscriptions.Add<IReadOnlyHealth.Changed>(OnHealthChanged, on => State.HealthChanged += on, off => State.HealthChanged -= off);
        _subscriptions.Add(OnInitialized, on => State.Initialized += on, off => State.Initialized -= off);
        _subscriptions.Add(AutoDestroyComponent.DestroyComponent!.Destroyed, Destroy);
        // The events above tell of later changes, so the health that the totem already has must be
        // applied here once.
        UpdateState();
    }

    /// <summary>
    /// The subscriptions last until the object is destroyed, not until it goes back to its pool.
    /// </summary>
    protected override void OnDestroyed() => _subscriptions.Dispose();

    private void OnHealthChanged(float difference) => UpdateState();

    private void OnInitialized(ITotem totem) => UpdateState();

    private void UpdateState()
    {
        // Each health change comes through here: a hit from 100 to 80 runs the else branch again,
        // so whatever is added there must bear repetition.
        if (State.IsDead)
        {
            _physics.Disable();
            AutoDestroyComponent.Enable();
            _view.Animator.PlayDeactivating();
        }
        else
        {
            _physics.Enable();
            AutoDestroyComponent.Disable();
            _view.Animator.PlayActivating();
        }
    }
}
