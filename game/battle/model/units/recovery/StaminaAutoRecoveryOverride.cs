/*
 * Asks the unit's properties at every read, so a changed stamina recovery speed counts at once.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc cref="HpAutoRecoveryOverride"/>
public sealed class StaminaAutoRecoveryOverride(IReadOnlyUnitPropertyValueRepository valueRepository) : IStaminaAutoRecoveryConfig
{
    public float Speed => valueRepository.GetValue(UnitProperty.StaminaRecoverySpeed);
}
