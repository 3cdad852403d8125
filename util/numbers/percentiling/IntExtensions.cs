/*
 * Turns whole percents into a float proportion through Proportion.Convert.
 */
namespace Corestone.Runtime.Percentiling;

public static class IntExtensions
{
    public static float ToProportion(this int percents) => Proportion.Convert(percents);
}
