/*
 * Tests a bool against a BoolFlag by turning it into its one flag and looking for a shared bit.
 * With both flags set either value passes, with none neither does.
 */
namespace Corestone.Runtime;

public static class BoolFlagExtensions
{
    public static BoolFlag ToBoolFlag(this bool boolValue) => boolValue ? BoolFlag.True : BoolFlag.False;

    /// <summary>Whether the value is allowed.</summary>
    public static bool IsEqual(this BoolFlag boolFlag, bool boolValue) => (boolFlag & boolValue.ToBoolFlag()) != 0;

    /// <inheritdoc cref="IsEqual(BoolFlag, bool)"/>
    public static bool IsEqual(this bool boolValue, BoolFlag boolFlag) => boolFlag.IsEqual(boolValue);
}
