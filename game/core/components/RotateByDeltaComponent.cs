namespace Vortane.Infrastructure;

/// <summary>Turns its object about its own up axis as a finger drags, such as a hero on a stage.</summary>
public sealed class RotateByDeltaComponent : Component
{
    /// <summary>The highest value that an editor offers, in degrees for each inch.</summary>
    public const float MaxDegrees = 360;

    /// <summary>
    /// The distance dragged since the last frame, in inches. It is reset when it has been applied. Only x has an
    /// effect.
    /// </summary>
    public Vector2 DeltaRotation;

    [Authored] private float _degreesPerInch;

    protected override void Frame()
    {
        if (DeltaRotation.Near(Vector2.Zero))
            return;
        var turn = Angles.FromEuler(new Vector3(0, DeltaRotation.X * _degreesPerInch, 0));
        Transform.LocalRotation = Quaternion.Normalize(Transform.LocalRotation * turn);
        DeltaRotation = Vector2.Zero;
    }
}
