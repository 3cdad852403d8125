namespace Vortane.Core.Battle;

/// <summary>For an ability that is cast with a reload.</summary>
public sealed class UnitReloadImpactData : UnitImpactData
{
    public override bool HasDelay => true;

    public override bool HasCooldown => true;

    public override UnitReloadImpactData Clone() => CopyTo(new UnitReloadImpactData());
}
