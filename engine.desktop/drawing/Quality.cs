namespace Engine.Desktop;

/// <summary>What a machine is asked to draw.</summary>
public sealed record Quality(int ShadowSize, int ShadowSoftness, bool Smooths)
{
    /// <summary>For processors that draw by themselves.</summary>
    public static readonly Quality Low = new(1024, 0, false);

    public static readonly Quality High = new(2048, 1, true);
}
