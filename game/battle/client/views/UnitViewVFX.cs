namespace Vortane.Core.Battle.Client;

/// <summary>What is seen of a status effect on a unit. It stands below the unit's view.</summary>
public class UnitViewVFX : SceneComponent
{
    /// <summary>None for a mark that belongs to no effect.</summary>
    protected UnitEffectState? UnitEffectState { get; private set; }

    protected BattleUnitView UnitView { get; private set; } = null!;

    public virtual void Init(UnitEffectState? unitEffectState, BattleUnitView unitView) => (UnitEffectState, UnitView) = (unitEffectState, unitView);

    /// <summary>Takes it away, at once or when it has faded.</summary>
    public virtual void Dispose() => SceneObject.Destroy();
}
