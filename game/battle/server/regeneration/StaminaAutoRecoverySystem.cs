/*
 * Adds stamina to units frame by frame. The constructor watches the unit collection: OnAdded
 * stores a unit whose properties give it a recovery speed, and a unit that leaves is removed
 * again. The storage calls Recover once a frame for each stored unit that still exists, and
 * Recover checks the unit's current state before it asks the stamina service for an amount.
 */
namespace Vortane.Core.Battle.Server.Systems;

/// <summary>Lets the stamina of units grow back.</summary>
public sealed class StaminaAutoRecoverySystem : IDisposable
{
    private readonly IStaminaService _staminaService;
    private readonly RecoveryStorage<UnitNetwork> _storage;
    private readonly IDisposable _watch;

    public StaminaAutoRecoverySystem(World world, IStaminaService staminaService, IReadOnlyObjectCollection<uint, UnitNetwork> units)
    {
        _staminaService = staminaService;
        _storage = new(world, Recover);
        _watch = units.Watch(OnAdded, _storage.Remove);
    }

    public void Dispose()
    {
        _watch.Dispose();
        _storage.Dispose();
    }

    private void Recover(UnitNetwork unit, float seconds)
    {
        IStaminaAutoRecoverable recoverable = unit;
        // The speed is per second: 5 over a frame of 0.02 seconds asks for 0.1.
        if (recoverable.Config is { Speed: > 0 } config && !unit.UnitNetworkState.IsStaminaFull && !unit.UnitNetworkState.IsDead)
            _staminaService.Recover(unit, new StaminaSourceDto(config.Speed * seconds));
    }

    private void OnAdded(UnitNetwork unit)
    {
        if (unit.UnitNetworkState.PropertiesProvider?.StaminaAutoRecovery is { Speed: > 0 })
            _storage.Create(unit);
    }
}
