using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The depth of the scene, seen from the sun.</summary>
internal sealed class ShadowMap : IDisposable
{
    private const float Farthest = 36, Tallest = 5, Step = 2;

    /// <summary>How far towards the sun an object can be, such as a crane beside the battle, to still cast its shadow into the picture.</summary>
    private const float Depth = 45;

    private const int Turns = 12;

    private readonly uint _buffer;

    public ShadowMap(OpenGl gl, int size)
    {
        Size = size;
        _buffer = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(_buffer);
        gl.ExpectNoColors();
        Texture = Rlgl.LoadTextureDepth(size, size, false);
        Rlgl.FramebufferAttach(_buffer, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        if (!Rlgl.FramebufferComplete(_buffer))
            throw new InvalidOperationException("The graphics driver offers no depth texture for shadows.");
        gl.CompareDepths(Texture);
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
    /// The sun's view of everything that a camera sees, rotated so that as little of the map as possible is wasted. It moves
    /// by whole texels, and its size and rotation change in steps, because otherwise the edges of shadows would seem to move.
    /// </summary>
    /// <param name="texel">The width of a texel in metres.</param>
    public Matrix4x4 Look(Vector3 direction, in View camera, out float texel)
    {
        Span<Vector3> corners = stackalloc Vector3[8];
        for (var i = 0; i < 4; i++)
        {
            var way = camera.Forward + camera.Right * (i % 2 == 0 ? -1 : 1) * camera.Opening.X + camera.Up * (i < 2 ? -1 : 1) * camera.Opening.Y;
            // Down to the ground, or as far as shadows matter where there is none.
            var reach = way.Y < -0.01f ? MathF.Min((camera.Eye.Y + 0.5f) / -way.Y, Farthest) : Farthest;
            corners[i] = camera.Eye + way * reach;
            corners[i + 4] = corners[i] + Vector3.UnitY * Tallest;
        }

        var best = default(Fit);
        for (var turn = 0; turn < Turns; turn++)
        {
            var fit = new Fit(direction, turn * MathF.PI / 2 / Turns, corners);
            if (turn == 0 || fit.Size.X * fit.Size.Y < best.Size.X * best.Size.Y)
                best = fit;
        }

        var step = best.Size / Size;
        texel = MathF.Max(step.X, step.Y);
        var corner = new Vector2(MathF.Floor(best.Min.X / step.X) * step.X, MathF.Floor(best.Min.Y / step.Y) * step.Y);
        return best.Sun * Matrix4x4.CreateOrthographicOffCenterLeftHanded(
            corner.X, corner.X + best.Size.X, corner.Y, corner.Y + best.Size.Y, best.Min.Z - Depth, best.Max.Z + Tallest) * ClipSpace.ToOpenGl;
    }

    /// <summary>The library deletes the texture with the buffer that it is attached to.</summary>
    public void Dispose() => Rlgl.UnloadFramebuffer(_buffer);

    /// <summary>The upright box around what is seen, as the sun sees it when it is turned by an angle.</summary>
    private readonly struct Fit
    {
        public readonly Matrix4x4 Sun;
        public readonly Vector3 Min, Max;
        public readonly Vector2 Size;

        public Fit(Vector3 direction, float turn, ReadOnlySpan<Vector3> points)
        {
            var up = MathF.Abs(direction.Y) > 0.99f ? Vector3.UnitZ : Vector3.UnitY;
            Sun = Matrix4x4.CreateLookAtLeftHanded(Vector3.Zero, direction, up) * Matrix4x4.CreateRotationZ(turn);
            (Min, Max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
            foreach (var point in points)
            {
                var seen = Vector3.Transform(point, Sun);
                (Min, Max) = (Vector3.Min(Min, seen), Vector3.Max(Max, seen));
            }

            // Shadows fade out within this rim.
            var rim = (Max - Min) * 0.03f;
            Min -= rim;
            Max += rim;
            Size = new Vector2(MathF.Ceiling((Max.X - Min.X) / Step), MathF.Ceiling((Max.Y - Min.Y) / Step)) * Step;
        }
    }
}
