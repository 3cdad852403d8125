/*
 * Holds a fixed speed of energy recovery, set through the constructor or from authored data.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc cref="IEnergyAutoRecoveryConfig"/>
public sealed class EnergyAutoRecoveryConfig : IEnergyAutoRecoveryConfig
{
    public EnergyAutoRecoveryConfig(float speed) => Speed = speed;

    private EnergyAutoRecoveryConfig() { }

    [field: Authored] public float Speed { get; private set; }
}
