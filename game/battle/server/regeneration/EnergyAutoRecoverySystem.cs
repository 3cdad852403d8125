namespace Vortane.Core.Battle.Server.Systems;

/// <summary>Lets the energy of units grow with time.</summary>
public sealed class EnergyAutoRecoverySystem : IDisposable
{
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _units;
    private readonly RecoveryStorage<UnitNetwork> _storage;

    public EnergyAutoRecoverySystem(World world, IReadOnlyObjectCollection<uint, UnitNetwork> units)
    {
        _units = units;
        _storage = new(world, Recover);
        foreach (var unit in _units.Values)
            OnAdded(unit);
        _units.Added += OnAdded;
        _units.Removed += _storage.Remove;
    }

    public void Dispose()
    {
        _units.Added -= OnAdded;
        _units.Removed -= _storage.Remove;
        _storage.Dispose();
    }

    private static void Recover(UnitNetwork unit, float seconds)
    {
        IEnergyAutoRecoverable recoverable = unit;
        var state = unit.UnitNetworkState;
        if (recoverable.Config is { Speed: > 0 } config && recoverable.RecoveryMultiplier > 0 && !state.IsEnergyFull && !state.IsDead)
            state.Energy += config.Speed * recoverable.RecoveryMultiplier * seconds;
    }

    /// <summary>Recovery from effects doesn't count: a unit without any of its own never recovers energy.</summary>
    private void OnAdded(UnitNetwork unit)
    {
        if (unit.UnitNetworkState.PropertiesProvider?.EnergyAutoRecovery is { Speed: > 0 })
            _storage.Create(unit);
    }
}
