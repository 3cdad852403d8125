namespace Corestone.Runtime;

/// <summary>Converts numbers to percentages. Results can be below 0 and above 100.</summary>
public static class Percentage
{
    public const float Min = 0;
    public const float Max = 100;
    public const string Suffix = "%";

    public static float Convert(float proportion) => proportion * Max;

    /// <summary>0 if the maximum is about 0.</summary>
    public static float Calc(float currentValue, float maxValue) => Convert(Proportion.Calc(currentValue, maxValue));
}
