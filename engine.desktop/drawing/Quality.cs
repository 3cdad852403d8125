namespace Engine.Desktop;

/// <summary>What a machine is asked to draw.</summary>
/// <param name="ShadowSoftness">Neighbours to each side that a shadow's edge is mixed of.</param>
/// <param name="Samples">How many points of a pixel are looked at: more than one smooths the edges of meshes.</param>
public sealed record Quality(int ShadowSize, int ShadowSoftness, int Samples)
{
    /// <summary>For processors that draw by themselves.</summary>
    public static readonly Quality Low = new(1024, 0, 1);

    public static readonly Quality High = new(2048, 1, 4);
}
