namespace Engine;

/// <summary>
/// Everything of a world that can be seen, as plain lists that the window walks each frame. They hold working
/// components only, none that is switched off, deactivated or destroyed.
/// </summary>
public sealed class Visuals
{
    internal readonly Roll<Renderer> RendererRoll = new();
    internal readonly Roll<SpriteMask> MaskRoll = new();
    internal readonly Roll<Sun> SunRoll = new();

    public ReadOnlySpan<Renderer> Renderers => RendererRoll.Items;

    public ReadOnlySpan<SpriteMask> Masks => MaskRoll.Items;

    /// <summary>The light of the scene that came last; without one a plain daylight.</summary>
    public Sun? Sun => SunRoll.Items is [.., var last] ? last : null;
}
