namespace Vortane.Core.Battle.Shared.Systems;

public interface IStaminaAutoRecoverable : IStaminaOwner
{
    /// <summary>Null if it does not recover.</summary>
    IStaminaAutoRecoveryConfig? Config { get; }
}
