namespace Corestone.Runtime;

/// <summary>Which truth values are admitted: one, both, or none.</summary>
[Flags]
public enum BoolFlag
{
    True = 1,
    False = 2,
}
