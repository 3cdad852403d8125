using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The depth of the scene as the sun sees it.</summary>
internal sealed class ShadowMap : IDisposable
{
    private const float Farthest = 45, Tallest = 5, Step = 4;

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

    /// <summary>
    /// The sun's view of all that a camera sees. It moves in whole texels and changes its size in steps, or the shadows'
    /// edges would crawl.
    /// </summary>
    public Matrix4x4 Look(Vector3 direction, in View camera)
    {
        var up = MathF.Abs(direction.Y) > 0.99f ? Vector3.UnitZ : Vector3.UnitY;
        var sun = Matrix4x4.CreateLookAtLeftHanded(Vector3.Zero, direction, up);
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        for (var i = 0; i < 4; i++)
        {
            var way = camera.Forward + camera.Right * (i % 2 == 0 ? -1 : 1) * camera.Opening.X + camera.Up * (i < 2 ? -1 : 1) * camera.Opening.Y;
            // Down to the ground, or as far as shadows matter where there is none.
            var reach = way.Y < -0.01f ? MathF.Min((camera.Eye.Y + 0.5f) / -way.Y, Farthest) : Farthest;
            var end = camera.Eye + way * reach;
            Include(end);
            Include(end + Vector3.UnitY * Tallest);
        }

        // A rim in which they fade out.
        (min, max) = (min - (max - min) * 0.03f, max + (max - min) * 0.03f);
        var size = new Vector2(MathF.Ceiling((max.X - min.X) / Step), MathF.Ceiling((max.Y - min.Y) / Step)) * Step;
        var texel = size / Size;
        var corner = new Vector2(MathF.Floor(min.X / texel.X) * texel.X, MathF.Floor(min.Y / texel.Y) * texel.Y);
        return sun * Matrix4x4.CreateOrthographicOffCenterLeftHanded(
            corner.X, corner.X + size.X, corner.Y, corner.Y + size.Y, min.Z - Tallest * 4, max.Z + Tallest) * ClipSpace.ToOpenGl;

        void Include(Vector3 point)
        {
            var seen = Vector3.Transform(point, sun);
            (min, max) = (Vector3.Min(min, seen), Vector3.Max(max, seen));
        }
    }

    /// <summary>The library deletes the texture with the buffer that it is attached to.</summary>
    public void Dispose() => Rlgl.UnloadFramebuffer(_buffer);
}
