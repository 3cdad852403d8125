namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>A mere place, for effects that are aimed at nobody.</summary>
/// <param name="Identity">Of the caster.</param>
public readonly record struct StubImpactTarget(Vector3 Position, Quaternion Rotation, NetObject? Identity, ImpactTargetType ImpactTargetType) : IImpactTarget;
