namespace Corestone.Runtime;

public static class DegreeUtils
{
    public const float Min = 0;
    public const float Max = 360;

    /// <summary>
    /// Converts an angle to the same direction between 0 and 360. Multiples of 360 become 0 if they are negative,
    /// otherwise 360; 0 stays 0.
    /// </summary>
    public static float Clamp(float angle)
    {
        if (angle is >= Min and <= Max)
            return angle;
        var rest = angle % Max;
        return angle < Min
            ? (rest < Min ? rest + Max : Min)
            : (rest > Min ? rest : Max);
    }
}
