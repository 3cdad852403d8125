namespace Vortane.Core.Services;

/// <summary>What hurts: a weapon, an ability, a status effect.</summary>
public interface IDamageSource
{
    DamageType Type { get; }

    /// <summary>0 to 1: how likely a hit on a shield counts as one on the default zone.</summary>
    float BreakShieldChance { get; }

    /// <summary>0 to 1. Of 0 nothing is drawn.</summary>
    float CriticalDamageChance { get; }

    float CriticalDamageMultiplier { get; }

    /// <summary>What a hit makes the receiver do.</summary>
    IReadOnlyList<UnitActionDamageTrigger> UnitActionDamageTriggers { get; }

    float GetDamage(float distance);

    /// <summary>For those who show the hit; it is in the damage already.</summary>
    float GetDistanceMultiplier(float distance);
}
