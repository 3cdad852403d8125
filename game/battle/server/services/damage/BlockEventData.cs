/*
 * Tells listeners of DamageService's Blocked event about a hit on a shield.
 */
namespace Vortane.Core.Services;

public readonly record struct BlockEventData(uint CasterNetId, uint ReceiverNetId, float ZoneMultiplier);
