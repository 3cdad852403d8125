namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Only a position, for effects without a target.</summary>
/// <param name="Identity">Of the caster.</param>
public readonly record struct StubImpactTarget(Vector3 Position, Quaternion Rotation, NetObject? Identity, ImpactTargetType ImpactTargetType) : IImpactTarget;
