namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>A target that is only a position, for effects without a real one.</summary>
/// <param name="Identity">Of the caster.</param>
public readonly record struct StubImpactTarget(Vector3 Position, Quaternion Rotation, NetObject? Identity, ImpactTargetType ImpactTargetType) : IImpactTarget;
