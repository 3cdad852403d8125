namespace Vortane.Core.Battle.Shared.Systems;

public interface IStaminaAutoRecoverable : IStaminaOwner
{
    /// <summary>None if it does not recover.</summary>
    IStaminaAutoRecoveryConfig? Config { get; }
}
