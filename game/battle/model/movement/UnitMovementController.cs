namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Lets the unit go and look where its input wants it, on every side alike. While it is switched off, other code moves
/// the body, such as a jump.
/// </summary>
public sealed class UnitMovementController : SceneComponent
{
    [Authored, Fill(From.Own | From.Children)] private UnitNetwork _unitNetwork = null!;
    [Authored, Fill(From.Own | From.Children)] private UnitMoveComponent _moveComponent = null!;
    [Authored, Fill(From.Own | From.Children)] private UnitRotateComponent _rotateComponent = null!;
    [Authored, Fill(From.Own | From.Children)] private UnitNetworkPosition _unitNetworkPosition = null!;

    /// <inheritdoc cref="UnitRotateComponent.RotationSet"/>
    public SceneEvent RotationSet => _rotateComponent.RotationSet;

    /// <summary>An action or an ability moves the unit, such as a dodge or a leap, and not its input.</summary>
    public bool IsDriven => _unitNetwork.UnitActionState.InProcess || !SwitchedOn;

    private UnitNetworkInput Input => _unitNetwork.UnitNetworkInput;

    /// <summary>On the server: moves the unit there and turns it, on all sides at once.</summary>
    /// <param name="newRotation">In degrees; only the yaw is used.</param>
    public void ResetMovement(Vector3 newPosition, Vector3 newRotation)
    {
        _moveComponent.Position(newPosition);
        _rotateComponent.RotateNetworkForced(newRotation);
    }

    public void Move(float yTargetRotation)
    {
        var move = Input.Move;
        var direction = new Vector3(move.X, 0, move.Y);
        if (direction.LengthSquared() > 1)
            direction = Vector3.Normalize(direction);
        _moveComponent.Move(direction, yTargetRotation, UnitSpeedHelper.CalcMoveSpeed(_unitNetwork));
    }

    public void Rotate(float yTargetRotation, float deltaTime) =>
        _rotateComponent.Rotate(yTargetRotation, UnitSpeedHelper.CalcTurnSpeed(_unitNetwork), deltaTime);

    /// <summary>The unit still falls.</summary>
    public void StopMovement() => _moveComponent.Move(Vector3.Zero, 0);

    protected override void WhenEnabled() => Input.OnSetYRotation += OnSetYRotation;

    protected override void WhenDisabled() => Input.OnSetYRotation -= OnSetYRotation;

    protected override void FixedStep()
    {
        var yaw = Input.YRotation;
        if (_unitNetwork.CanRotate)
            Rotate(yaw, World.Clock.FixedStep);
        if (_unitNetwork.CanMove && !_unitNetworkPosition.IsHeld)
            Move(yaw);
        else
            StopMovement();
    }

    /// <summary>On a host the local player turns without any delay.</summary>
    private void OnSetYRotation(float yRotation)
    {
        if (_unitNetwork.IsLocalPlayer && _unitNetwork.CanRotate)
            _rotateComponent.RotateLocalForced(yRotation);
    }
}
