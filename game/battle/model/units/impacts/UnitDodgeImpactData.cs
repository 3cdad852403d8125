namespace Vortane.Core.Battle;

/// <summary>For an ability that is cast with a dodge.</summary>
public sealed class UnitDodgeImpactData : UnitImpactData
{
    public override bool HasDelay => true;

    public override bool HasCooldown => true;

    public override UnitDodgeImpactData Clone() => CopyTo(new UnitDodgeImpactData());
}
