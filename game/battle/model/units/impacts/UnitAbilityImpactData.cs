namespace Vortane.Core.Battle;

/// <summary>For one of the abilities that only have to cool down.</summary>
public sealed class UnitAbilityImpactData : UnitImpactData
{
    public override bool HasDelay => false;

    public override bool HasCooldown => true;

    public override UnitAbilityImpactData Clone() => CopyTo(new UnitAbilityImpactData());
}
