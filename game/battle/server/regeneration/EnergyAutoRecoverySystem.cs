namespace Vortane.Core.Battle.Server.Systems;

/// <summary>Lets the energy of units grow with time.</summary>
public sealed class EnergyAutoRecoverySystem(IReadOnlyObjectCollection<uint, UnitNetwork> units) : IDisposable
{
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _units = units;

    public void Dispose() { }
}
