namespace Vortane.Core.Battle;

/// <summary>For the ability that takes all energy.</summary>
public sealed class UnitUltimateImpactData : UnitImpactData
{
    public override bool HasDelay => false;

    public override bool HasCooldown => false;

    public override UnitUltimateImpactData Clone() => CopyTo(new UnitUltimateImpactData());
}
