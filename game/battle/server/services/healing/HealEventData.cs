namespace Vortane.Core.Services;

/// <param name="Heal">The requested amount, even if less health was missing.</param>
public readonly record struct HealEventData(uint CasterId, uint ReceiverId, HealingType Type, float Heal);
