namespace Vortane.Infrastructure;

/// <summary>Holds its object in one rotation, however others turn it or its parents.</summary>
public sealed class OverrideRotationComponent : Component
{
    [Authored] private Space _space;
    [Authored] private Vector3 _rotation;

    protected override void Frame()
    {
        if (_space == Space.World)
            Transform.EulerAngles = _rotation;
        else
            Transform.LocalEulerAngles = _rotation;
    }
}
