namespace Vortane.Core.Battle;

/// <summary>For the ability that a unit casts when it dies.</summary>
public sealed class UnitDeathImpactData : UnitImpactData
{
    public override bool HasDelay => false;

    public override bool HasCooldown => false;

    public override UnitDeathImpactData Clone() => CopyTo(new UnitDeathImpactData());
}
