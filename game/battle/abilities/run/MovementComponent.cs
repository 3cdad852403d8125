namespace Vortane.Core.Battle.Impact;

/// <summary>
/// Turns a unit towards a place and makes it run straight on in that direction, on the server and, for the view, on
/// clients.
/// </summary>
public sealed class MovementComponent : UnitDriverComponent
{
    private readonly ILogger<MovementComponent> _logger = LoggerFactory.CreateLogger<MovementComponent>();
    private float? _moveSpeed;

    [field: Authored] public float SpeedMultiplier { get; set; }

    public override void Init(UnitNetwork? unit)
    {
        base.Init(unit);
        _logger.LogInfo("Initialized");
    }

    public void StartMoving()
    {
        if (Unit is null)
            return;
        _moveSpeed = (Unit.UnitNetworkState.PropertiesProvider?.Speed ?? 0) * SpeedMultiplier;
        _logger.LogInfo($"Start moving with speed {_moveSpeed}");
    }

    public override void Stop()
    {
        base.Stop();
        _moveSpeed = null;
        _logger.LogInfo("Stopped");
    }

    protected override void OnRotationStarted(float yaw, float speed) => _logger.LogInfo($"Start rotating to {yaw} with speed {speed}");

    protected override void FixedStep()
    {
        base.FixedStep();
        if (YRotation is { } yaw && _moveSpeed is { } speed)
            MoveComponent?.Move(Vector3.UnitZ, yaw, speed);
    }
}
