/*
 * Tells listeners of DamageService's Damaged event about a hit that was not blocked. It has no
 * fatal flag, because a fatal hit raises Died as well.
 */
namespace Vortane.Core.Services;

public readonly struct DamageEventData(
    uint casterNetId, uint receiverNetId, DamageType type, float damage, bool isCritical, float zoneMultiplier, float distanceMultiplier)
{
    public uint CasterNetId { get; } = casterNetId;
    public uint ReceiverNetId { get; } = receiverNetId;
    public float ZoneMultiplier { get; } = zoneMultiplier;
    public DamageType Type { get; } = type;
    public float Damage { get; } = damage;
    public bool IsCritical { get; } = isCritical;
    public float DamageByDistanceMultiplier { get; } = distanceMultiplier;
}
