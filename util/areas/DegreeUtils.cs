namespace Corestone.Runtime;

public static class DegreeUtils
{
    public const float Min = 0;
    public const float Max = 360;

    /// <summary>The same direction within one turn. A full turn stays one; only below 0 does it end as 0.</summary>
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
