namespace Vortane.Core.Battle.Client;

/// <summary>The visual of a status effect on a unit. It is created below the unit's view.</summary>
public class UnitViewVFX : SceneComponent
{
    /// <summary>Null for a visual without an effect.</summary>
    protected UnitEffectState? UnitEffectState { get; private set; }

    protected BattleUnitView UnitView { get; private set; } = null!;

    public virtual void Init(UnitEffectState? unitEffectState, BattleUnitView unitView) => (UnitEffectState, UnitView) = (unitEffectState, unitView);

    /// <summary>Called when the effect is over: removes the visual at once or after it has faded.</summary>
    public virtual void Dispose() => Remove();

    /// <summary>Removes the visual at once with all that it has made, because the view is given to another unit.</summary>
    public virtual void Remove()
    {
        if (this.Exists())
            SceneObject.Destroy();
    }
}
