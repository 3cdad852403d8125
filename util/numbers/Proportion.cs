namespace Corestone.Runtime;

/// <summary>Parts of a whole from 0 to 1. Nothing is cut off at the ends.</summary>
public static class Proportion
{
    public const float Min = 0;
    public const float Max = 1;
    public const string Suffix = "[0..1]";

    public static float Convert(float percents) => percents / Percentage.Max;

    /// <summary>0 when the maximum is about 0.</summary>
    public static float Calc(float currentValue, float maxValue) => maxValue.Approximately(0) ? 0 : currentValue / maxValue;
}
