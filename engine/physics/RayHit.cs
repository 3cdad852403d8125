namespace Engine;

/// <summary>What a ray or a moving ball has met.</summary>
/// <param name="Point">On the collider.</param>
/// <param name="Normal">Out of the collider, of length 1.</param>
/// <param name="Distance">How far the ray or the ball has come; 0 for what the ball touched from the start.</param>
public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);
