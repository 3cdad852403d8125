namespace Vortane.Core.Battle;

/// <summary>For the ability that a boss casts when something happens to it.</summary>
public sealed class UnitSpecialImpactData : UnitImpactData
{
    public override bool HasDelay => false;

    public override bool HasCooldown => false;

    public override UnitSpecialImpactData Clone() => CopyTo(new UnitSpecialImpactData());
}
