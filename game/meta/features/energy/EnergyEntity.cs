namespace Vortane.Meta.Features.Energy;

/// <summary>The stored timer; the energy itself is a currency balance.</summary>
public sealed class EnergyEntity
{
    public bool IsTimerActive;
    public DateTime LastRechargeTimestamp;
}
