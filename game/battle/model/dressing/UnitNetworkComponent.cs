namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Stands on a unit's view and shows one side of the unit, such as its animation.</summary>
public abstract class UnitNetworkComponent : SceneComponent
{
    /// <summary>Once for each unit that the view is given to.</summary>
    public abstract void Init(BattleUnitView unitView, AudioService? audioService);

    /// <summary>The view lets go of its unit: nothing of it may be heard any more.</summary>
    public virtual void Deinit()
    {
    }
}
