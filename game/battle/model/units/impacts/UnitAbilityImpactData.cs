namespace Vortane.Core.Battle;

/// <summary>For an ability that only has a cooldown.</summary>
public sealed class UnitAbilityImpactData : UnitImpactData
{
    public override bool HasDelay => false;

    public override bool HasCooldown => true;

    public override UnitAbilityImpactData Clone() => CopyTo(new UnitAbilityImpactData());
}
