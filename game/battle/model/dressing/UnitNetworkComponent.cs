namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Stands on a unit's view and shows one side of the unit, such as its animation. Views come from pools: what it listens
/// to goes through <see cref="Subscriptions"/>, so that it lets go of the unit before it gets the next one.
/// </summary>
public abstract class UnitNetworkComponent : SceneComponent
{
    /// <summary>None while the view lies in its pool.</summary>
    protected UnitNetwork? Unit { get; private set; }

    protected Subscriptions Subscriptions { get; } = new();

    /// <summary>Once for each unit that the view is given to.</summary>
    public virtual void Init(BattleUnitView unitView, AudioService? audioService)
    {
        Deinit();
        Unit = unitView.UnitNetwork;
    }

    /// <summary>The view lets go of its unit: nothing of it may be heard or seen any more.</summary>
    public virtual void Deinit()
    {
        Subscriptions.Dispose();
        Unit = null;
    }

    protected override void WhenDestroyed() => Deinit();
}
