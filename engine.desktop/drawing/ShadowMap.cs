using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The depth of the scene as the sun sees it.</summary>
internal sealed class ShadowMap : IDisposable
{
    private readonly uint _buffer;

    public ShadowMap(int size)
    {
        Size = size;
        _buffer = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(_buffer);
        Texture = Rlgl.LoadTextureDepth(size, size, false);
        Rlgl.FramebufferAttach(_buffer, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        if (!Rlgl.FramebufferComplete(_buffer))
            throw new InvalidOperationException("The graphics driver offers no depth texture for shadows.");
        Rlgl.DisableFramebuffer();
    }

    public int Size { get; }

    public uint Texture { get; }

    public void Begin()
    {
        Rlgl.EnableFramebuffer(_buffer);
        Rlgl.Viewport(0, 0, Size, Size);
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>The sun's view of a ball around a point. It moves in whole texels, or the shadows' edges would crawl.</summary>
    public Matrix4x4 Look(Vector3 direction, Vector3 center, float radius)
    {
        var up = MathF.Abs(direction.Y) > 0.99f ? Vector3.UnitZ : Vector3.UnitY;
        var view = Matrix4x4.CreateLookAtLeftHanded(Vector3.Zero, direction, up);
        var inView = Vector3.Transform(center, view);
        var texel = 2 * radius / Size;
        inView.X = MathF.Floor(inView.X / texel) * texel;
        inView.Y = MathF.Floor(inView.Y / texel) * texel;
        return view * Matrix4x4.CreateOrthographicOffCenterLeftHanded(
            inView.X - radius, inView.X + radius, inView.Y - radius, inView.Y + radius, inView.Z - 2 * radius, inView.Z + 2 * radius)
            * Clip.ToOpenGl;
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(_buffer);
        Rlgl.UnloadTexture(Texture);
    }
}
