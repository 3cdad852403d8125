namespace Vortane.Core.Battle.Server.Impact.Effect;

/// <summary>A sector of a circle on the ground to search in.</summary>
/// <param name="Direction">Along x and z, of any length: the middle of the slice.</param>
/// <param name="Angle">The whole opening in degrees.</param>
public readonly record struct SectorYData(Vector3 Position, Vector2 Direction, float Radius, float Angle);
