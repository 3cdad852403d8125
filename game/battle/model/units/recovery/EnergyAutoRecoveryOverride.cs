/*
 * Asks the unit's properties at every read, so a changed energy recovery speed counts at once.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc cref="HpAutoRecoveryOverride"/>
public sealed class EnergyAutoRecoveryOverride(IReadOnlyUnitPropertyValueRepository valueRepository) : IEnergyAutoRecoveryConfig
{
    public float Speed => valueRepository.GetValue(UnitProperty.EnergyRecoverySpeed);
}
