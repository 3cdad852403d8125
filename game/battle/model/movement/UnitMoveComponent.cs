namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Sets the velocity of the unit's body. It never lifts a unit, and limits its fall to 10 metres a second.</summary>
public sealed class UnitMoveComponent : SceneComponent
{
    private const float FastestFall = -10;

    [Authored, Fill(From.Own | From.Children)] private Body _rigidbody = null!;
    [Authored, Fill(From.Own | From.Children)] private UnitNetworkPosition _unitNetworkPosition = null!;

    /// <summary>On the server: moves the unit there at once, on all clients too.</summary>
    public void Position(Vector3 newPosition)
    {
        Transform.Position = newPosition;
        _unitNetworkPosition.SendTeleportToAllClient(Transform.Position);
    }

    /// <param name="localDirection">Relative to the yaw.</param>
    public void Move(Vector3 localDirection, float yRotation, float speed) => Move(localDirection.RotateY(yRotation), speed);

    /// <summary>The direction's height is ignored.</summary>
    public void Move(Vector3 globalDirection, float speed) =>
        _rigidbody.Velocity = new(globalDirection.X * speed, CalcYSpeed(), globalDirection.Z * speed);

    public float CalcYSpeed() => Math.Clamp(_rigidbody.Velocity.Y, FastestFall, 0);
}
