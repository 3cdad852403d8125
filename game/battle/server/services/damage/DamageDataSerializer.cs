/*
 * Packs a DamageData for the network and unpacks it again. AddCodec registers Write and Read as a
 * pair, which has to happen before the first hit is sent. The first byte holds the three flags of
 * the hit and tells which multipliers follow. Both methods must keep the same order of fields, so
 * a change to one needs the same change in the other.
 */
namespace Vortane.Core.Services;

/// <summary>
/// Sends a hit. In a full battle there are 150 a second, and nearly all their multipliers are 1, so only others are sent.
/// </summary>
public static class DamageDataSerializer
{
    /// <summary>
    /// Each value is one bit, so they add up in a byte: a critical, fatal hit with a zone
    /// multiplier is 2 + 4 + 8 = 14.
    /// </summary>
    [Flags]
    private enum Traits : byte
    {
        None = 0,
        Blocked = 1,
        Critical = 2,
        Fatal = 4,
        HasZone = 8,
        HasDistance = 16,
    }

    public static void AddCodec(World world) => world.Network.Codecs.Add(Write, Read);

    private static void Write(NetWriter writer, DamageData data)
    {
        // Only an exact 1 may be left out, because Read puts 1 in its place. The 0 that a blocked
        // hit has for its zone is sent.
        var (hasZone, hasDistance) = (data.DamageZoneMultiplier != 1, data.DamageByDistanceMultiplier != 1);
        writer.WriteByte((byte)((data.IsBlocked ? Traits.Blocked : 0) | (data.IsCritical ? Traits.Critical : 0) | (data.IsFatal ? Traits.Fatal : 0)
            | (hasZone ? Traits.HasZone : 0) | (hasDistance ? Traits.HasDistance : 0)));
        writer.WriteVarUInt(data.CasterId);
        writer.WriteVarUInt(data.ReceiverId);
        writer.WriteFloat(data.Damage);
        writer.Write(data.DamageType);
        if (hasZone)
            writer.WriteFloat(data.DamageZoneMultiplier);
        if (hasDistance)
            writer.WriteFloat(data.DamageByDistanceMultiplier);
    }

    private static DamageData Read(NetReader reader)
    {
        // Has to be read first: it decides whether the last two floats are there. Reading one that
        // was not written would take bytes that belong to something else.
        var traits = (Traits)reader.ReadByte();
        // The arguments are read in this order.
        return new(
            reader.ReadVarUInt(),
            reader.ReadVarUInt(),
            traits.HasFlag(Traits.Blocked),
            traits.HasFlag(Traits.Critical),
            traits.HasFlag(Traits.Fatal),
            reader.ReadFloat(),
            reader.Read<DamageType>(),
            traits.HasFlag(Traits.HasZone) ? reader.ReadFloat() : 1,
            traits.HasFlag(Traits.HasDistance) ? reader.ReadFloat() : 1);
    }
}
