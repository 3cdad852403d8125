namespace Vortane.Core.Battle.Client;

/// <summary>What is seen of a status effect on a unit. It begins below the unit's view.</summary>
public class UnitViewVFX : SceneComponent
{
    /// <summary>None for a mark that belongs to no effect.</summary>
    protected UnitEffectState? UnitEffectState { get; private set; }

    protected BattleUnitView UnitView { get; private set; } = null!;

    public virtual void Init(UnitEffectState? unitEffectState, BattleUnitView unitView) => (UnitEffectState, UnitView) = (unitEffectState, unitView);

    /// <summary>The effect is over: goes away at once or when it has faded.</summary>
    public virtual void Dispose() => Remove();

    /// <summary>Goes away at once with all that it has made: the view goes to another unit.</summary>
    public virtual void Remove()
    {
        if (this.Exists())
            SceneObject.Destroy();
    }
}
