namespace Vortane.Core.Battle.Shared.Unit;

/// <param name="Distance">From where the attack was cast.</param>
public readonly record struct AttackCastResult(IAimTarget Target, Vector3 HitPoint, float Distance);
