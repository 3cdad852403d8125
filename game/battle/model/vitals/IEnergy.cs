namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>What charges the ultimate.</summary>
public interface IEnergy
{
    delegate void Changed(float diff);

    event Changed? EnergyChanged;

    float Energy { get; }
    float MaxEnergy { get; }
    bool IsEnergyFull { get; }
}
