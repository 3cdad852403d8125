/*
 * Casts a ray or a sphere from one point to the other and reports the way as free when nothing on
 * the given layers is hit. Triggers do not block it.
 */
namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Checks whether the line between two points is free.</summary>
public static class PhysicRaycastHelper
{
    public static bool IsTargetReachable(Vector3 sourcePosition, Vector3 targetPosition, EffectTargetRaycastData raycastData)
    {
        var from = sourcePosition + raycastData.OriginOffset;
        // The origin offset is already in from, so offsets of (0, 1, 0) at both ends shift the
        // line up without tilting it.
        var way = targetPosition + raycastData.TargetOffset - from;
        var physics = World.Current.Physics;
        return raycastData.Type switch
        {
            EffectTargetRaycastData.RaycastType.Point => !physics.Ray(from, way.Normalized(), way.Length(), out _, raycastData.Layers, hitTriggers: false),
            EffectTargetRaycastData.RaycastType.Sphere =>
                !physics.SweepSphere(from, raycastData.Radius, way.Normalized(), way.Length(), out _, raycastData.Layers, hitTriggers: false),
            _ => throw new NotImplementedException($"There is no raycast of the type {raycastData.Type}."),
        };
    }
}
