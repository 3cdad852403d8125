namespace Engine;

/// <summary>A collider that a ray or a moving sphere has hit.</summary>
/// <param name="Point">The point on the collider's surface.</param>
/// <param name="Normal">The direction out of the collider, with length 1.</param>
/// <param name="Distance">The distance from the start; 0 for colliders that the sphere touched there.</param>
public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);
