namespace Vortane.Core.Battle.Shared;

/// <summary>
/// The base of objects that abilities put up and that can be shot down. It counts as a robot and takes no effects. Once
/// its health is gone, it can be seen for a moment longer, but not hit.
/// </summary>
public abstract class StandingObject<TSelf, TState> : BattleObject<TSelf, TState>, IInanimateTarget, IHpAutoLost
    where TSelf : class where TState : StandingObjectState<TSelf>
{
    /// <summary>How long it can still be seen after it was shot down.</summary>
    [Authored] public AutoDestroyComponent AutoDestroyComponent = null!;

    [Authored] private DamageZone _damageZone = null!;

    public abstract ImpactTargetType ImpactTargetType { get; }

    public abstract IHpAutoLossConfig? HpAutoLoss { get; }

    public abstract float BodyRadius { get; }

    public abstract Vector3 FocusPoint { get; }

    public DamageZone DamageZone => _damageZone;

    /// <summary>Also true in its pool: it may have gone there with its owner, in good health.</summary>
    public bool IsDestroyedOrDead => !this.Exists() || !State.IsInitialized || State.IsDead;

    IAimTargetView? IAimTarget.View => TargetView;
    BattleUnitType IAimTarget.UnitType => BattleUnitType.Bot;
    bool IAimTarget.IsPriorityTarget => true;
    bool IAimTarget.CapturedByDirectAiming => false;
    Vector3 IPositioned.Position => this.Exists() ? Transform.Position : Vector3.Zero;
    Quaternion IRotated.Rotation => this.Exists() ? Transform.Rotation : Quaternion.Identity;
    IDamageReceiverState IDamageReceiver.State => State;
    IHealth IHpAutoLost.State => State;
    IHpAutoLossConfig? IHpAutoLost.Config => HpAutoLoss;

    protected abstract IAimTargetView TargetView { get; }
}
