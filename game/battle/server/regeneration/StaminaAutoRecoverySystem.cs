namespace Vortane.Core.Battle.Server.Systems;

/// <summary>Lets the stamina of units grow back.</summary>
public sealed class StaminaAutoRecoverySystem : IDisposable
{
    private readonly IStaminaService _staminaService;
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _units;
    private readonly RecoveryStorage<UnitNetwork> _storage;

    public StaminaAutoRecoverySystem(World world, IStaminaService staminaService, IReadOnlyObjectCollection<uint, UnitNetwork> units)
    {
        _staminaService = staminaService;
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

    private void Recover(UnitNetwork unit, float seconds)
    {
        IStaminaAutoRecoverable recoverable = unit;
        if (recoverable.Config is { Speed: > 0 } config && !unit.UnitNetworkState.IsStaminaFull && !unit.UnitNetworkState.IsDead)
            _staminaService.Recover(unit, new StaminaSourceDto(config.Speed * seconds));
    }

    private void OnAdded(UnitNetwork unit)
    {
        if (unit.UnitNetworkState.PropertiesProvider?.StaminaAutoRecovery is { Speed: > 0 })
            _storage.Create(unit);
    }
}
