namespace Vortane.Infrastructure;

/// <summary>Moves its object evenly over the ground.</summary>
public sealed class MoveByVelocityComponent : Component
{
    /// <summary>Units a second to the object's own right and forward.</summary>
    [Authored] public Vector2 Velocity;

    protected override void Frame()
    {
        if (!Velocity.Near(Vector2.Zero))
            Transform.Position += Transform.DirectionToWorld(Velocity.InsertY(0) * World.Clock.Delta);
    }
}
