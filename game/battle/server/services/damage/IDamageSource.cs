namespace Vortane.Core.Services;

/// <summary>Anything that does damage: a weapon, an ability, a status effect.</summary>
public interface IDamageSource
{
    DamageType Type { get; }

    /// <summary>0 to 1: how likely a hit on a shield counts as one on the default zone.</summary>
    float BreakShieldChance { get; }

    /// <summary>From 0 to 1. With 0 no random number is drawn.</summary>
    float CriticalDamageChance { get; }

    float CriticalDamageMultiplier { get; }

    /// <summary>The actions that a hit makes the receiver perform.</summary>
    IReadOnlyList<UnitActionDamageTrigger> UnitActionDamageTriggers { get; }

    float GetDamage(float distance);

    /// <summary>Only for showing the hit; the damage already includes it.</summary>
    float GetDistanceMultiplier(float distance);
}
