namespace Vortane.Core.Battle.Shared.Systems;

public interface IStaminaAutoRecoverable : IStaminaOwner
{
    /// <summary>None: it does not recover.</summary>
    IStaminaAutoRecoveryConfig? Config { get; }
}
