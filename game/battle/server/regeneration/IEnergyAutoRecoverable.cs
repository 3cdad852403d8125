namespace Vortane.Core.Battle.Shared.Systems;

public interface IEnergyAutoRecoverable : IEnergyReceiver
{
    float RecoveryMultiplier { get; }

    /// <summary>None: it does not recover.</summary>
    IEnergyAutoRecoveryConfig? Config { get; }
}
