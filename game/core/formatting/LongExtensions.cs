/*
 * Shortens long numbers and expresses byte counts in larger units, typically by choosing a unit
 * with GetMaxDataUnit and converting with it.
 */
namespace Vortane.Infrastructure;

public static class LongExtensions
{
    /// <inheritdoc cref="NumberShortNotationUtils"/>
    public static string ToShortNotation(this long value) => NumberShortNotationUtils.ToShortNotation(value);

    /// <summary>The largest unit that the size fills at least once.</summary>
    public static DataUnit GetMaxDataUnit(this long bytes) => bytes switch
    {
        >= (long)DataUnit.GByte => DataUnit.GByte,
        >= (long)DataUnit.MByte => DataUnit.MByte,
        >= (long)DataUnit.KByte => DataUnit.KByte,
        _ => DataUnit.Byte,
    };

    /// <summary>
    /// The cast comes before the division to keep the fraction: 1_536 bytes in KByte give 1.5, not
    /// 1.
    /// </summary>
    public static float ConvertToDataUnit(this long bytes, DataUnit unit) => (float)bytes / (long)unit;
}
