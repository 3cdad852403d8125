namespace Vortane.Core.Components.UI;

/// <summary>Turns its object evenly.</summary>
public sealed class SpinnerComponent : Component
{
    /// <summary>Degrees a second about its own axes.</summary>
    [Authored] private Vector3 _rotationAnglePerSecond;

    protected override void FixedStep() =>
        Transform.LocalRotation *= Angles.FromEuler(_rotationAnglePerSecond * World.Clock.FixedStep);
}
