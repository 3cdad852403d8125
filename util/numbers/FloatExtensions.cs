using Engine;

namespace Corestone.Runtime;

public static class FloatExtensions
{
    /// <summary>Whether two numbers are equal apart from rounding errors.</summary>
    public static bool Approximately(this float a, float b) => a.Near(b);

    /// <summary>Whether the value is between two others or equal to one of them.</summary>
    public static bool IsWithin(this float value, float min, float max) => min <= value && value <= max;
}
