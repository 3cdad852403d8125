namespace Vortane.Core.Battle.Shared;

/// <param name="Rotation">Degrees.</param>
public readonly record struct PointData(Vector3 Position, Vector3 Rotation);
