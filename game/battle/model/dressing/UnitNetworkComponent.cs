namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// A component of a unit's view that shows one side of the unit, such as its animation. Views are pooled: subscribe
/// through <see cref="Subscriptions"/>, so that they end before the view gets its next unit.
/// </summary>
public abstract class UnitNetworkComponent : SceneComponent
{
    /// <summary>Null while the view is in its pool.</summary>
    protected UnitNetwork? Unit { get; private set; }

    protected Subscriptions Subscriptions { get; } = new();

    /// <summary>Called for each unit that the view is given to.</summary>
    public virtual void Init(BattleUnitView unitView, AudioService? audioService)
    {
        Deinit();
        Unit = unitView.UnitNetwork;
    }

    /// <summary>Called when the view releases its unit: nothing of the unit may be heard or seen any more.</summary>
    public virtual void Deinit()
    {
        Subscriptions.Dispose();
        Unit = null;
    }

    protected override void WhenDestroyed() => Deinit();
}
