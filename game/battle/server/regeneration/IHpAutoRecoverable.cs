namespace Vortane.Core.Battle.Shared.Systems;

public interface IHpAutoRecoverable : IHealingReceiver, IHealingCaster
{
    /// <summary>Null if it does not recover.</summary>
    IHpAutoRecoveryConfig? Config { get; }
}
