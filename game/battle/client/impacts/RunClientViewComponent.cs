namespace Vortane.Core.Battle.Client.Unit.Impact;

/// <summary>
/// Turns and moves a charging unit on this client at once, before its positions arrive from the server, and shows the
/// crash when it hits something. On a host the server's component moves it.
/// </summary>
public sealed class RunClientViewComponent : ObjectModuleComponent<UnitNetwork>
{
    private readonly ILogger<RunClientViewComponent> _logger = LoggerFactory.CreateLogger<RunClientViewComponent>();
    private readonly Subscriptions _subscriptions = new();

    [Authored] private RunConfig _config = null!;
    [Authored, Fill(From.Own | From.Children)] private ObjectCatcher _unitCatcher = null!;
    [Authored, Fill(From.Own | From.Children)] private ParticleSystemLocalPool _vfxCrashPool = null!;
    [Authored, Fill(From.Own | From.Children)] private MovementComponent _movementComponent = null!;

    private UnitNetwork? _unit;

    public override void Init(UnitNetwork obj)
    {
        if (!SideGuards.CheckClient(this))
            return;
        _unit = obj;
        _movementComponent.Init(obj.IsServer ? null : obj);
        var state = obj.ImpactState;
        _subscriptions.Add(state.EffectActivatedInPosition, OnEffectActivated);
        _subscriptions.Add(state.EffectAffectingInPosition, OnEffectAffecting);
        // Not at the end of the cast, which a long run outlasts: the server interrupts the cast when the unit stops.
        _subscriptions.Add(state.Interrupted, OnInterrupted);
        _logger.LogInfo("Initialized");
    }

    public override void Deinit()
    {
        if (!SideGuards.CheckClient(this))
            return;
        Stop();
        _subscriptions.Dispose();
        _unit = null;
        _logger.LogInfo("Deinitialized");
    }

    protected override void WhenCreated()
    {
        if (_unitCatcher.Get<SphereCollider>() is { } sphere)
            sphere.Radius = _config.DamageRadius;
        _movementComponent.SpeedMultiplier = _config.SpeedMultiplier;
    }

    private void OnEffectActivated(string impactId, string effectId, Vector3 position)
    {
        if (impactId != _config.Impact.Id || _unit is null)
            return;
        SetFree(_unit, isFree: false);
        _unit.PhysicsBody.Velocity = Vector3.Zero;
        _movementComponent.Stop();
        _movementComponent.StartRotatingToTarget(position);
        _logger.LogInfo("Started Pre Casting");
    }

    private void OnEffectAffecting(string impactId, string effectId, Vector3 position)
    {
        if (impactId != _config.Impact.Id || _unit is null)
            return;
        // A leap that has ended meanwhile has set it free again.
        SetFree(_unit, isFree: false);
        _unitCatcher.Caught.Remove(OnUnitCaught);
        _unitCatcher.Caught.Add(OnUnitCaught);
        _movementComponent.StartMoving();
        _logger.LogInfo("Started Casting");
    }

    private void OnInterrupted(string impactId)
    {
        if (impactId == _config.Impact.Id)
            Stop();
    }

    private void Stop()
    {
        _movementComponent.Stop();
        _unitCatcher.Caught.Remove(OnUnitCaught);
        if (_unit.Exists())
            SetFree(_unit, isFree: true);
        _logger.LogInfo("Stopped");
    }

    private static void SetFree(UnitNetwork unit, bool isFree)
    {
        if (!unit.IsServer)
            unit.UnitMovement.SwitchedOn = isFree;
    }

    private void OnUnitCaught(Collider collider)
    {
        if (!_unit.Exists())
            return;
        _vfxCrashPool.Play(collider.Bounds.Nearest(_unit.ShootPoint), isLocal: false);
        _logger.LogInfo("Caught Unit");
    }
}
