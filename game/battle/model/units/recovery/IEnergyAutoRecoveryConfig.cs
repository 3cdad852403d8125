namespace Vortane.Core.Battle;

public interface IEnergyAutoRecoveryConfig
{
    /// <summary>Energy a second.</summary>
    float Speed { get; }
}
