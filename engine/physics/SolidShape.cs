using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>The shape of a collider for the simulation of loose bodies, in the space of its rigid body.</summary>
internal sealed class SolidShape(Collider collider, Volume volume) : RigidBodyShape
{
    public readonly Collider Collider = collider;
    public readonly Volume Volume = volume;
    private readonly Quaternion _back = Quaternion.Conjugate(volume.Rotation);

    /// <summary>Finds the outermost point in a direction.</summary>
    public override void SupportMap(in JVector direction, out JVector result)
    {
        Vector3 way = direction;
        if (Volume.IsBox)
        {
            var local = Vector3.Transform(way, _back);
            result = Volume.Center + Vector3.Transform(Vector3.CopySign(Volume.Reach, local), Volume.Rotation);
            return;
        }

        var end = Vector3.Dot(way, Volume.Reach) < 0 ? -Volume.Reach : Volume.Reach;
        var length = way.Length();
        result = Volume.Center + end + (length > 1e-12f ? way * (Volume.Radius / length) : Vector3.Zero);
    }

    public override void GetCenter(out JVector point) => point = Volume.Center;
}
