/*
 * Makes a recovery handler for an object when it is first damaged or reanimated, and ticks it
 * through the recovery storage. OnDamaged and OnReanimated both get the handler from TryGet and
 * tell it what happened. The dictionary finds handlers by network identifier, while the storage
 * drives them, so both must hold the same ones.
 */
namespace Vortane.Core.Battle.Server.Systems;

/// <summary>Lets units regain health, beginning some time after the last hit. A unit that was never hurt needs none.</summary>
public sealed class HpAutoRecoverySystem : IDisposable
{
    private readonly World _world;
    private readonly IDamageService _damageService;
    private readonly IReanimationService _reanimationService;
    private readonly IHealingService _healingService;
    private readonly Dictionary<uint, RecoverableHandler> _handlers = [];
    private readonly RecoveryStorage<RecoverableHandler> _storage;

    public HpAutoRecoverySystem(World world, IDamageService damageService, IReanimationService reanimationService, IHealingService healingService)
    {
        _world = world;
        _damageService = damageService;
        _reanimationService = reanimationService;
        _healingService = healingService;
        // The elapsed time is dropped, because the handler's Tick takes none.
        _storage = new(world, (handler, _) => Recover(handler));
        _damageService.Damaged += OnDamaged;
        _reanimationService.Reanimated += OnReanimated;
    }

    public void Dispose()
    {
        _damageService.Damaged -= OnDamaged;
        _reanimationService.Reanimated -= OnReanimated;
        _storage.Dispose();
        _handlers.Clear();
    }

    private void OnDamaged(DamageEventData data)
    {
        if (TryGet(data.ReceiverNetId, out var handler))
            handler.GetDamage();
    }

    private void OnReanimated(uint netId)
    {
        if (TryGet(netId, out var handler))
            handler.StartRecovery();
    }

    private void Recover(RecoverableHandler handler)
    {
        if (handler.IsGone)
        {
            // Both entries must go: one left in the dictionary would make TryGet refuse this
            // identifier from then on.
            _storage.Remove(handler);
            _handlers.Remove(handler.NetId);
        }
        else
            handler.Tick();
    }

    private bool TryGet(uint netId, [NotNullWhen(true)] out RecoverableHandler? handler)
    {
        // A handler that is gone but not yet cleaned up gives false and is not replaced here;
        // Recover removes it first.
        if (_handlers.TryGetValue(netId, out handler))
            return !handler.IsGone;
        // Objects that can't recover get no handler, and are looked up again at their next hit.
        if (_world.Network.Server.Objects[netId]?.SceneObject.Get<IHpAutoRecoverable>() is not { } recoverable)
            return false;
        handler = new(_world, netId, recoverable, _healingService);
        _handlers.Add(netId, handler);
        _storage.Create(handler);
        return true;
    }
}
