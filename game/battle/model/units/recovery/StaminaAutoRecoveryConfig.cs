/*
 * Holds a fixed speed of stamina recovery, set through the constructor or from authored data.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc cref="IStaminaAutoRecoveryConfig"/>
public sealed class StaminaAutoRecoveryConfig : IStaminaAutoRecoveryConfig
{
    public StaminaAutoRecoveryConfig(float speed) => Speed = speed;

    private StaminaAutoRecoveryConfig() { }

    [field: Authored] public float Speed { get; private set; }
}
