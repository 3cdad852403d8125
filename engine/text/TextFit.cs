namespace Engine;

/// <summary>What a text does that is too long for its rectangle.</summary>
public enum TextFit : byte
{
    /// <summary>It runs over the edge.</summary>
    Overflow,

    /// <summary>It ends early, with three dots.</summary>
    Cut,

    /// <summary>It gets smaller until it fits, down to half its size.</summary>
    Shrink,
}
