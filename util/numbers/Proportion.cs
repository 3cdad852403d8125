namespace Corestone.Runtime;

/// <summary>Converts numbers to parts of 1. Results can be below 0 and above 1.</summary>
public static class Proportion
{
    public const float Min = 0;
    public const float Max = 1;
    public const string Suffix = "[0..1]";

    public static float Convert(float percents) => percents / Percentage.Max;

    /// <summary>0 if the maximum is about 0.</summary>
    public static float Calc(float currentValue, float maxValue) => maxValue.Approximately(0) ? 0 : currentValue / maxValue;
}
