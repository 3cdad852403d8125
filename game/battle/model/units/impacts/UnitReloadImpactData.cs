namespace Vortane.Core.Battle;

/// <summary>For an ability that comes with reloading.</summary>
public sealed class UnitReloadImpactData : UnitImpactData
{
    public override bool HasDelay => true;

    public override bool HasCooldown => true;

    public override UnitReloadImpactData Clone() => CopyTo(new UnitReloadImpactData());
}
