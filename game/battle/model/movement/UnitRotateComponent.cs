namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Turns the unit about its vertical axis and keeps it upright.</summary>
public sealed class UnitRotateComponent : SceneComponent
{
    [Authored, Fill(From.Own | From.Children)] private UnitNetworkRotation _unitNetworkRotation = null!;

    /// <summary>A rotation from the server was applied.</summary>
    public SceneEvent RotationSet => _unitNetworkRotation.RotationSet;

    /// <summary>Turns the shorter way round, and lands exactly on the target.</summary>
    /// <param name="speed">Degrees a second.</param>
    public void Rotate(float yTargetRotation, float speed, float deltaTime)
    {
        var present = Transform.EulerAngles.Y;
        var difference = Angles.Difference(present, yTargetRotation);
        var most = speed * deltaTime;
        RotateLocalForced(Math.Abs(difference) < most ? yTargetRotation : present + MathF.CopySign(most, difference));
    }

    /// <summary>At once, and only on this side.</summary>
    public void RotateLocalForced(float yTargetRotation) => Transform.EulerAngles = new(0, yTargetRotation, 0);

    /// <summary>On the server: at once, and on all clients.</summary>
    public void RotateNetworkForced(Vector3 eulerAngles) => _unitNetworkRotation.SetRotation(eulerAngles.Y);
}
