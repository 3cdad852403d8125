namespace Vortane.Core.Battle.Shared.Systems;

public interface IEnergyAutoRecoverable : IEnergyReceiver
{
    float RecoveryMultiplier { get; }

    /// <summary>Null if it does not recover.</summary>
    IEnergyAutoRecoveryConfig? Config { get; }
}
