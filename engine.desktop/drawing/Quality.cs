namespace Engine.Desktop;

/// <summary>The quality of drawing.</summary>
/// <param name="Samples">The number of samples for each pixel. More than one smooths the edges of meshes.</param>
public sealed record Quality(int ShadowSize, bool HasSoftShadows, int Samples)
{
    /// <summary>For machines without a graphics card, in a full battle.</summary>
    public static readonly Quality Low = new(1536, false, 1);

    public static readonly Quality Medium = new(1536, true, 4);

    public static readonly Quality High = new(2048, true, 4);
}
