namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <summary>All current numbers of a unit, and its abilities.</summary>
public interface IReadOnlyUnitPropertiesProvider
{
    float Health { get; }
    float Defense { get; }
    float Stamina { get; }
    float Energy { get; }
    float Speed { get; }
    float TurnSpeed { get; }
    IReadOnlyUnitImpactRoster Impacts { get; }

    /// <summary>Null for a unit that has none.</summary>
    IMeleeWeapon? MeleeWeapon { get; }

    /// <inheritdoc cref="MeleeWeapon"/>
    IRangeWeapon? RangeWeapon { get; }

    IHpAutoRecoveryConfig HpAutoRecovery { get; }
    IEnergyAutoRecoveryConfig EnergyAutoRecovery { get; }
    IStaminaAutoRecoveryConfig StaminaAutoRecovery { get; }
}
