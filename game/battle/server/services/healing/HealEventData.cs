namespace Vortane.Core.Services;

/// <param name="Heal">What was asked for, though less may have been missing.</param>
public readonly record struct HealEventData(uint CasterId, uint ReceiverId, HealingType Type, float Heal);
