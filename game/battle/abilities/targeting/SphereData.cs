namespace Vortane.Core.Battle.Server.Impact.Effect;

/// <summary>A sphere to search in.</summary>
public readonly record struct SphereData(Vector3 Position, float Radius);
