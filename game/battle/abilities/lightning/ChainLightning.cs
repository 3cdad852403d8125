namespace Vortane.Core.Battle.Shared;

/// <summary>
/// Flies to the best unit ahead of it, gives it effects, and jumps on to the next until it has reached its limit. The
/// server chooses the targets; every side moves its own copy.
/// </summary>
public sealed class ChainLightning : BattleObject<IChainLightning, ChainLightningState>, IChainLightning
{
    private readonly Subscriptions _subscriptions = new();

    [Authored] public AutoDestroyComponent AutoDestroyOnExpiredComponent = null!;

    [Authored, Fill(From.Own | From.Children, inactive: true)] private ChainLightningView _view = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private ObjectCatcher _catcher = null!;

    private IReadOnlyObjectCollection<uint, UnitNetwork> _unitsById = null!;
    private IReadOnlyObjectCollection<Collider, UnitNetwork> _unitsByCollider = null!;
    private UnitEffectStateFactory _unitEffectStateFactory = null!;
    private ObjectFinder<IImpactTarget> _finder = null!;
    private List<uint> _hitUnits = [];

    /// <summary>Null while no target is known; meanwhile it flies straight on.</summary>
    private Vector3? _targetPosition;

    private bool _isFlying;

    public override EntityType Type => EntityType.ChainLightning;

    IChainLightningState IChainLightning.State => State;

    [Inject]
    public void ComponentConstructor(
        IReadOnlyObjectCollection<uint, UnitNetwork> unitsById, IReadOnlyObjectCollection<Collider, UnitNetwork> unitsByCollider,
        UnitEffectStateFactory unitEffectStateFactory)
    {
        (_unitsById, _unitsByCollider, _unitEffectStateFactory) = (unitsById, unitsByCollider, unitEffectStateFactory);
        _finder = new(World);
    }

    public void Launch()
    {
        if (!CheckServer() || State.Config is not { } config)
            return;
        _hitUnits = [];
        State.TargetUnitId = 0;
        var (position, forward) = (Transform.Position, Transform.Forward);
        if (SelectTarget(_finder.FindInSectorY(new(position, forward.CutY(), config.DetectionRadius, config.LaunchAngle))) is { } target)
        {
            State.TargetUnitId = target.Identity!.NetId;
            return;
        }

        var range = config.Speed * AutoDestroyOnExpiredComponent.TimerComponent!.Seconds;
        _targetPosition = World.Physics.Ray(position, forward, range, out var hit, config.RaycastData.Layers, hitTriggers: false)
            ? hit.Point
            : position + forward * range;
    }

    public override void OnGet()
    {
        _targetPosition = null;
        _isFlying = true;
        Reset();
    }

    public override void OnRelease() => _catcher.LoseAllObjects();

    protected override void WhenStarted()
    {
        Reset();
        _subscriptions.Add(AutoDestroyOnExpiredComponent.DestroyComponent!.Destroyed, End);
        if (IsOnServer)
        {
            _subscriptions.Add(_catcher.Caught, OnCaught);
            foreach (var collider in _catcher.Objects.ToArray())
                OnCaught(collider);
        }

        AutoDestroyOnExpiredComponent.Restart();
    }

    protected override void FixedStep()
    {
        if (State.Config is not { } config)
            return;
        var position = Transform.Position;
        var step = config.Speed * World.Clock.FixedStep;
        if (_unitsById.TryGet(State.TargetUnitId, out var unit) && unit.Exists())
            _targetPosition = unit.Position with { Y = position.Y };
        if (_targetPosition is not { } target)
        {
            // Only the server knows where a straight flight ends; it removes the lightning there.
            Transform.Position = position + Transform.Forward * step;
            return;
        }

        Transform.Position = position.MoveTowards(target, step);
        // In a crowd, the catcher has often reported the unit before it became the target, and does not report it again.
        var isAtUnit = unit.Exists() && Transform.Position.Near(target);
        // A client's copy waits there for the next target or the end: the message may be late.
        if (IsOnServer && (isAtUnit ? !TryTouch(unit!) : Vector3.Distance(position, target).Near(0)))
            End();
        else
            Transform.LookAt(target);
    }

    /// <summary>The server's lightning reaches its end before this copy does, so the copy shows its end here.</summary>
    protected override void WhenClientStops()
    {
        if (IsClientOnly && World.Network.Client.IsConnected)
            Strike();
    }

    protected override void OnDestroyed() => _subscriptions.Dispose();

    private void Reset()
    {
        _view.SetActive(IsSeen);
        if (IsOnServer)
            _catcher.SceneObject.Active = true;
    }

    private void OnCaught(Collider collider)
    {
        if (CheckServer() && _unitsByCollider.TryGet(collider, out var unit))
            TryTouch(unit);
    }

    /// <summary>
    /// Hits only its target, or any unit on a straight flight. Every unit on its way makes it choose its next target;
    /// without one it ends.
    /// </summary>
    /// <returns>False if the unit does not count, or was hit before.</returns>
    private bool TryTouch(UnitNetwork unit)
    {
        if (State.Config is not { } config || _hitUnits.Contains(unit.NetId) || !config.EffectsFilter.Filter.IsMatching(unit))
            return false;
        if (State.TargetUnitId == 0 || State.TargetUnitId == unit.NetId)
            Hit(unit, config);
        if (_hitUnits.Count < config.MaxTargets && SelectTarget(_finder.FindInSphere(new(Transform.Position, config.DetectionRadius))) is { } next)
        {
            State.TargetUnitId = next.Identity!.NetId;
            return true;
        }

        End();
        return true;
    }

    private void End()
    {
        Strike();
        InvokeReadyForRelease();
    }

    /// <summary>Shows the hit at its end, once.</summary>
    private void Strike()
    {
        if (_isFlying && IsSeen)
            _view.SpawnHitVfx();
        _isFlying = false;
    }

    private void Hit(UnitNetwork unit, ChainLightningConfig config)
    {
        _hitUnits.Add(unit.NetId);
        foreach (var effect in config.EffectsFilter.Effects)
        {
            if (unit.CanReceiveUnitEffect(effect))
                unit.ServerAddUnitEffect(_unitEffectStateFactory.Create(effect, Identity));
        }
    }

    private IImpactTarget? SelectTarget(IEnumerable<IImpactTarget> candidates)
    {
        var config = State.Config!;
        var filter = config.EffectsFilter.Filter;
        var position = Transform.Position;
        return candidates
            .Where(target => filter.IsMatching(target) && target.Identity is { } identity && !_hitUnits.Contains(identity.NetId)
                && PhysicRaycastHelper.IsTargetReachable(position, target.Position, config.RaycastData))
            .OrderBy(filter.CalcOrderIndex)
            .ThenBy(target => Vector3.Distance(position, target.Position))
            .FirstOrDefault();
    }
}
