/*
 * On the server, the catcher feeds _visitors, whose Entered and Left events drive OnEntered and
 * OnLeft; both work on one dictionary that maps a unit to the effect states created for it. A
 * client doesn't start the visitors here, but it does run the lifetime timer and follow the host.
 * Injection has to come before WhenStarted, because that starts the visitors that
 * ComponentConstructor creates.
 */
namespace Vortane.Core.Battle.Shared;

/// <summary>
/// Gives effects to units that enter it, and removes exactly these when they leave. A unit that can't take an effect
/// when it enters doesn't get it before it enters again.
/// </summary>
public sealed class UnitEffectsArea : BattleObject<IUnitEffectsArea, UnitEffectsAreaState>, IUnitEffectsArea
{
    private readonly Dictionary<UnitNetwork, List<UnitEffectState>> _unitsEffectStates = [];
    private readonly Subscriptions _subscriptions = new();

    [Authored] public AutoDestroyComponent AutoDestroyOnExpiredComponent = null!;

    [Authored, Fill(From.Own | From.Children, inactive: true)] private UnitEffectsAreaView _view = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private ObjectCatcher _catcher = null!;

    private ILogger<UnitEffectsArea> _logger = null!;
    private IReadOnlyObjectCollection<uint, UnitNetwork> _unitsById = null!;
    private UnitEffectStateFactory _unitEffectStateFactory = null!;
    private CaughtUnits _visitors = null!;

    public override EntityType Type => EntityType.UnitEffectsArea;

    IUnitEffectsAreaState IUnitEffectsArea.State => State;

    [Inject]
    public void ComponentConstructor(
        ILogger<UnitEffectsArea> logger, IReadOnlyObjectCollection<uint, UnitNetwork> unitsById,
        IReadOnlyObjectCollection<Collider, UnitNetwork> unitsByCollider, UnitEffectStateFactory unitEffectStateFactory)
    {
        (_logger, _unitsById, _unitEffectStateFactory) = (logger, unitsById, unitEffectStateFactory);
        _visitors = new(_catcher, unitsByCollider);
        _visitors.Entered += OnEntered;
        _visitors.Left += OnLeft;
    }

    public override void OnGet() => Reset();

    public override void OnRelease() => _catcher.LoseAllObjects();

    protected override void WhenStarted()
    {
        Reset();
        if (IsOnServer)
            _visitors.Start();
        // The subscription covers later config changes only, so the direct call below starts the
        // timer for the config that is already there.
        _subscriptions.Add(RestartLifetime, on => State.ConfigChanged += on, off => State.ConfigChanged -= off);
        _subscriptions.Add(AutoDestroyOnExpiredComponent.DestroyComponent!.Destroyed, Expire);
        RestartLifetime();
    }

    protected override void LateFrame()
    {
        // An area without a host, or whose config doesn't follow, stays where it was placed.
        if (State.HostUnitId == 0 || State.Config is not { FollowHostUnit: true })
            return;
        if (_unitsById.TryGet(State.HostUnitId, out var host) && host.Exists())
            Transform.Position = host.Position;
        else if (IsOnServer)
            InvokeReadyForRelease();
    }

    protected override void OnDestroyed()
    {
        // OnLeft removes entries from the dictionary, so the loop runs over a copy of the keys.
        foreach (var unit in _unitsEffectStates.Keys.ToArray())
            OnLeft(unit);
        _visitors.Dispose();
        _subscriptions.Dispose();
    }

    private void Reset()
    {
        _view.SetActive(IsSeen);
        if (IsOnServer)
            _catcher.SceneObject.Active = true;
    }

    private void RestartLifetime()
    {
        // Without a config the timer is set to 0 seconds. The value is set before Restart so that
        // the new run uses it.
        AutoDestroyOnExpiredComponent.TimerComponent!.Seconds = State.Config?.Duration ?? 0;
        AutoDestroyOnExpiredComponent.Restart();
    }

    private void OnEntered(UnitNetwork unit)
    {
        foreach (var entry in State.Config?.EffectsFilters ?? [])
        {
            if (!entry.Filter.IsMatching(unit))
                continue;
            _logger.LogInfo($"{unit.UnitNetworkState.Id} Detected");
            // The first matching filter has already claimed this unit, even if its list stayed
            // empty because the unit could receive none of the effects.
            if (_unitsEffectStates.ContainsKey(unit))
                continue;
            var states = _unitsEffectStates[unit] = [];
            foreach (var effect in entry.Effects)
            {
                if (!unit.CanReceiveUnitEffect(effect))
                    continue;
                var state = _unitEffectStateFactory.Create(effect, Identity);
                states.Add(state);
                unit.ServerAddUnitEffect(state);
            }
        }
    }

    private void OnLeft(UnitNetwork unit)
    {
        // The record goes even if the unit no longer exists; only the calls on the unit are
        // skipped. A second call for the same unit finds nothing and returns.
        if (!_unitsEffectStates.Remove(unit, out var states) || !unit.Exists())
            return;
        foreach (var state in states)
            unit.ServerRemoveUnitEffect(state);
    }
}
