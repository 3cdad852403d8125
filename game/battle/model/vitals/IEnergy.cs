namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The energy of a unit, which charges its ultimate.</summary>
public interface IEnergy
{
    delegate void Changed(float diff);

    event Changed? EnergyChanged;

    float Energy { get; }
    float MaxEnergy { get; }
    bool IsEnergyFull { get; }
}
