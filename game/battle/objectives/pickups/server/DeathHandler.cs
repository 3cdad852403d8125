namespace Vortane.Core.Network.Server;

/// <summary>
/// What others get from a death: loot for every player, experience for the killer, energy on the ground. The dead unit
/// itself has already ended its actions.
/// </summary>
public sealed class DeathHandler : IDisposable
{
    private readonly IDamageService _damageService;
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _units;
    private readonly LootHandleFacade _lootFacade;
    private readonly ExpFacade _expFacade;
    private readonly EnergyCapsuleMediator _energyCapsuleMediator;
    private readonly NetServer _server = World.Current.Network.Server;

    public DeathHandler(
        IDamageService damageService, IReadOnlyObjectCollection<uint, UnitNetwork> units, LootHandleFacade lootFacade, ExpFacade expFacade,
        EnergyCapsuleMediator energyCapsuleMediator)
    {
        _damageService = damageService;
        _units = units;
        _lootFacade = lootFacade;
        _expFacade = expFacade;
        _energyCapsuleMediator = energyCapsuleMediator;
        _damageService.Died += OnDied;
    }

    public void Dispose() => _damageService.Died -= OnDied;

    private void OnDied(DiedEventData data)
    {
        if (_units.TryGet(data.DiedId, out var dead) && dead.Exists())
        {
            // A boss that has only changed its phase drops nothing yet.
            if (!dead.UnitNetworkState.IsDead)
                return;
            _lootFacade.CreateLootForDeadUnit(dead);
            if (_units.TryGet(data.KillerId, out var killer) && killer.Exists())
                _expFacade.HandleKill(killer, dead);
        }

        if (_server.Objects[data.DiedId].TrySafeGetComponent<IEnergyCapsuleSource>(out var source))
            _energyCapsuleMediator.CreateCapsule(source);
    }
}
