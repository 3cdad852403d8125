/*
 * Disables the unit's energy collector in Start and enables it again in Dispose, unless the
 * collector is gone by then.
 */
namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>Lets the unit collect no energy.</summary>
public sealed class UnitDisableEnergyAccumulationEffectModel(UnitEffectState state, UnitNetwork targetUnit) : UnitEffectModel(state)
{
    public override void Start() => targetUnit.UnitCollectEnergyCapsule.Disable();

    public override void Dispose()
    {
        targetUnit.UnitCollectEnergyCapsule.OrNull()?.Enable();
        base.Dispose();
    }
}
