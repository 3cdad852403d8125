/*
 * Registers a codec that writes a modification as operation, property, value and measure, and
 * reads it back in the same order. Both methods must change together, since the bytes carry no
 * field names.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties;

/// <summary>Sends a modification in seven bytes. Its enumerations have small values, although their type is wide.</summary>
public static class UnitPropertyModificationSerializer
{
    public static void AddCodec(World world) => world.Network.Codecs.Add(Write, Read);

    private static void Write(NetWriter writer, UnitPropertyModification modification)
    {
        // The cast keeps only the low eight bits, so the members of these enumerations must stay
        // within 0 to 255.
        writer.WriteByte((byte)modification.Operation);
        writer.WriteByte((byte)modification.Property);
        writer.WriteFloat(modification.Value);
        writer.WriteByte((byte)modification.Measure);
    }

    private static UnitPropertyModification Read(NetReader reader)
    {
        var operation = (UnitPropertyOp)reader.ReadByte();
        var property = (UnitProperty)reader.ReadByte();
        var value = reader.ReadFloat();
        var measure = (UnitPropertyMeasure)reader.ReadByte();
        // A byte can hold numbers that no member has, such as 21 for the property, and those throw
        // instead of becoming a modification.
        return Enum.IsDefined(operation) && Enum.IsDefined(property) && Enum.IsDefined(measure)
            ? new(operation, property, value, measure)
            : throw new BadDataException($"There is no modification with the operation {operation}, the property {property} and the measure {measure}.");
    }
}
