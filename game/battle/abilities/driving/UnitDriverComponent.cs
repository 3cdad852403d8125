namespace Vortane.Core.Battle.Impact;

/// <summary>Moves a unit in place of its own movement, which has to be off meanwhile. First it turns the unit towards the target.</summary>
public abstract class UnitDriverComponent : SceneComponent
{
    private UnitRotateComponent? _rotateComponent;
    private float? _rotationSpeed;

    protected UnitNetwork? Unit { get; private set; }

    protected UnitMoveComponent? MoveComponent { get; private set; }

    /// <summary>In degrees; null while the unit may look anywhere.</summary>
    protected float? YRotation { get; private set; }

    public virtual void Init(UnitNetwork? unit)
    {
        Unit = unit;
        MoveComponent = unit?.Get<UnitMoveComponent>();
        _rotateComponent = unit?.Get<UnitRotateComponent>();
    }

    public void StartRotatingToTarget(Vector3 targetPosition)
    {
        if (Unit is null)
            return;
        var yaw = Angles.Signed(Vector3.UnitZ, targetPosition - Unit.Position, Vector3.UnitY);
        var speed = Unit.UnitNetworkState.PropertiesProvider?.TurnSpeed ?? 0;
        (YRotation, _rotationSpeed) = (yaw, speed);
        OnRotationStarted(yaw, speed);
    }

    public virtual void Stop() => YRotation = _rotationSpeed = null;

    protected override void FixedStep()
    {
        if (YRotation is { } yaw)
            _rotateComponent?.Rotate(yaw, _rotationSpeed ?? float.MaxValue, World.Clock.FixedStep);
    }

    /// <param name="speed">Degrees a second.</param>
    protected abstract void OnRotationStarted(float yaw, float speed);
}
