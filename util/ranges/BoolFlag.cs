namespace Corestone.Runtime;

/// <summary>The allowed truth values: one, both, or none.</summary>
[Flags]
public enum BoolFlag
{
    True = 1,
    False = 2,
}
