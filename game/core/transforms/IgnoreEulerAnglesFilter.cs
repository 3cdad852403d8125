namespace Vortane.Infrastructure;

/// <summary>Keeps some angles of a rotation as the transform has them now.</summary>
public sealed class IgnoreEulerAnglesFilter : Vector3Filter
{
    [Authored] private bool _x;
    [Authored] private bool _y;
    [Authored] private bool _z;

    public bool HasIgnored => _x || _y || _z;

    protected override Vector3 InnerFilter(Transform transform, Vector3 newRotation)
    {
        if (!HasIgnored)
            return newRotation;
        var rotation = transform.EulerAngles;
        return new Vector3(_x ? rotation.X : newRotation.X, _y ? rotation.Y : newRotation.Y, _z ? rotation.Z : newRotation.Z);
    }
}
