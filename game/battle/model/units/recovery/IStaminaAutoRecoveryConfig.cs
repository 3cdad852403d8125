namespace Vortane.Core.Battle;

public interface IStaminaAutoRecoveryConfig
{
    /// <summary>Stamina a second.</summary>
    float Speed { get; }
}
