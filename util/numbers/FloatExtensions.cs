using Engine;

namespace Corestone.Runtime;

public static class FloatExtensions
{
    /// <summary>Equal but for what rounding does to numbers of this size.</summary>
    public static bool Approximately(this float a, float b) => a.Near(b);

    /// <summary>Both ends belong to it.</summary>
    public static bool IsWithin(this float value, float min, float max) => min <= value && value <= max;
}
