namespace Vortane.Meta.Features.Energy;

/// <summary>The timer as it is kept; the points themselves are a balance.</summary>
public sealed class EnergyEntity
{
    public bool IsTimerActive;
    public DateTime LastRechargeTimestamp;
}
