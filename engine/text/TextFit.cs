namespace Engine;

/// <summary>What happens to a text that is too long for its rectangle.</summary>
public enum TextFit : byte
{
    /// <summary>It extends beyond the edge.</summary>
    Overflow,

    /// <summary>It is cut off and ends with three dots.</summary>
    Cut,

    /// <summary>It gets smaller until it fits, down to half its size. If it is still too long, it is cut off as well.</summary>
    Shrink,
}
