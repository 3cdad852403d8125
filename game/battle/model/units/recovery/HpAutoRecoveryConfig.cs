/*
 * Holds fixed values for health recovery, set together through the constructor or from authored
 * data; outside code cannot change them afterwards.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc cref="IHpAutoRecoveryConfig"/>
public sealed class HpAutoRecoveryConfig : IHpAutoRecoveryConfig
{
    public HpAutoRecoveryConfig(float percentPerSecond, float damageCooldown) => (PercentPerSecond, DamageCooldown) = (percentPerSecond, damageCooldown);

    private HpAutoRecoveryConfig() { }

    [field: Authored] public float PercentPerSecond { get; private set; }

    [field: Authored] public float DamageCooldown { get; private set; }
}
