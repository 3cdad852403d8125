namespace Vortane.Core.Battle;

/// <summary>A unit's recovery at the speed that its current properties give.</summary>
public sealed class HpAutoRecoveryOverride(IReadOnlyUnitPropertyValueRepository valueRepository, IHpAutoRecoveryConfig? config) : IHpAutoRecoveryConfig
{
    public float PercentPerSecond => valueRepository.GetValue(UnitProperty.HealthRecoverySpeed);

    public float DamageCooldown => config?.DamageCooldown ?? 0;
}
