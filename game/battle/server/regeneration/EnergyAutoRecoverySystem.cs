namespace Vortane.Core.Battle.Server.Systems;

/// <summary>Lets the energy of units grow with time.</summary>
public sealed class EnergyAutoRecoverySystem : IDisposable
{
    private readonly RecoveryStorage<UnitNetwork> _storage;
    private readonly IDisposable _watch;

    public EnergyAutoRecoverySystem(World world, IReadOnlyObjectCollection<uint, UnitNetwork> units)
    {
        _storage = new(world, Recover);
        _watch = units.Watch(OnAdded, _storage.Remove);
    }

    public void Dispose()
    {
        _watch.Dispose();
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
