namespace Engine;

/// <summary>
/// Everything visible in a world, in lists that the window goes through in each frame. They only contain working
/// components.
/// </summary>
public sealed class Visuals
{
    internal readonly Roll<Renderer> RendererRoll = new();
    internal readonly Roll<SpriteMask> MaskRoll = new();
    internal readonly Roll<Sun> SunRoll = new();

    public ReadOnlySpan<Renderer> Renderers => RendererRoll.Items;

    public ReadOnlySpan<SpriteMask> Masks => MaskRoll.Items;

    /// <summary>The sun of the scene that was loaded last; null for ordinary daylight.</summary>
    public Sun? Sun => SunRoll.Items is [.., var last] ? last : null;
}
