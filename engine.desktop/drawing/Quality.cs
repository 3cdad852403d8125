namespace Engine.Desktop;

/// <summary>What a machine is asked to draw.</summary>
/// <param name="Samples">How many points of a pixel are looked at: more than one smooths the edges of meshes.</param>
public sealed record Quality(int ShadowSize, bool HasSoftShadows, int Samples)
{
    /// <summary>For processors that draw by themselves, in a full battle.</summary>
    public static readonly Quality Low = new(1536, false, 1);

    public static readonly Quality Medium = new(1536, true, 4);

    public static readonly Quality High = new(2048, true, 4);
}
