namespace Gallery.Making;

/// <summary>Which pitches a filter lets through.</summary>
internal enum Pass
{
    Low,
    Band,
    High,
}
