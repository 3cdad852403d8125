namespace Corestone.Runtime;

/// <summary>Parts of a whole from 0 to 100. Nothing is cut off at the ends.</summary>
public static class Percentage
{
    public const float Min = 0;
    public const float Max = 100;
    public const string Suffix = "%";

    public static float Convert(float proportion) => proportion * Max;

    /// <summary>0 when the maximum is about 0.</summary>
    public static float Calc(float currentValue, float maxValue) => Convert(Proportion.Calc(currentValue, maxValue));
}
