/*
 * Turns the particles, sprites and line segments on the camera's layers into quads and draws them
 * from far to near. Draw empties the list, each Add works out corners in world space and takes a
 * place from Next, and the sorted list is then drawn in runs of neighbours that share texture and
 * blending. The list and the corner array are reused in each Draw, and the list only grows.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Flat things in the scene, far to near: sprites, particles and lines.</summary>
internal sealed unsafe class SpriteBatch : IDisposable
{
    private readonly ShaderProgram _shader = new("sprite.vert", "sprite.frag");
    private readonly Textures _textures;
    private readonly uint _array = Rlgl.LoadVertexArray();
    private readonly uint _buffer, _triangles;
    /// <summary>
    /// Holds one run on its way to the card. Its length also sizes the vertex buffer, so no run may
    /// exceed MostQuads.
    /// </summary>
    private Corner[] _corners = new Corner[4 * MostQuads];
    private Quad[] _quads = new Quad[256];
    private int _count;
    private const int MostQuads = 4096;

    public SpriteBatch(Textures textures)
    {
        _textures = textures;
        Rlgl.EnableVertexArray(_array);
        _buffer = Rlgl.LoadVertexBuffer(null, _corners.Length * sizeof(Corner), true);
        Rlgl.SetVertexAttribute(0, 3, 0x1406, false, sizeof(Corner), 0);
        Rlgl.SetVertexAttribute(1, 2, 0x1406, false, sizeof(Corner), 12);
        Rlgl.SetVertexAttribute(2, 4, 0x1406, false, sizeof(Corner), 20);
        for (uint i = 0; i < 3; i++)
            Rlgl.EnableVertexAttribute(i);
        // The indices never change, so they are written once: quad 1 has the triangles 4 5 6 and 4
        // 6 7. The highest index, 4 * 4096 - 1 = 16383, has to fit into a ushort.
        var triangles = new ushort[MostQuads * 6];
        for (var i = 0; i < MostQuads; i++)
        {
            ReadOnlySpan<int> order = [0, 1, 2, 0, 2, 3];
            for (var j = 0; j < 6; j++)
                triangles[i * 6 + j] = (ushort)(i * 4 + order[j]);
        }

        // The vertex array remembers the element buffer that is bound while it is enabled, so this
        // has to come before DisableVertexArray.
        fixed (ushort* data = triangles)
            _triangles = Rlgl.LoadVertexBufferElement(data, triangles.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    public void Draw(World world, Camera camera, in Matrix4x4 viewProjection)
    {
        _count = 0;
        foreach (var renderer in world.Visuals.Renderers)
        {
            if (!camera.Layers.Contains(renderer.SceneObject.Layer))
                continue;
            switch (renderer)
            {
                case ParticleSystem particles: Add(particles, camera, world.Clock.Now); break;
                case SpriteRenderer sprite: Add(sprite, camera); break;
                case LineRenderer line: Add(line, camera); break;
            }
        }

        if (_count == 0)
            return;
        // A lower Order is drawn first whatever its distance; within one Order the farthest comes
        // first, because blending needs what lies behind to be there already.
        _quads.AsSpan(0, _count).Sort(static (a, b) => a.Order != b.Order ? a.Order.CompareTo(b.Order) : b.Distance.CompareTo(a.Distance));
        _shader.Use();
        _shader.Set("viewProjection", viewProjection);
        for (int i = 0, next; i < _count; i = next)
        {
            ref var first = ref _quads[i];
            // Only neighbours are joined, since joining others would break the sorted order:
            // textures A A B A take three calls. A run also ends when the buffer is full, so 5000
            // equal quads are drawn as 4096 and 904.
            for (next = i; next < _count && next - i < MostQuads && _quads[next].Texture == first.Texture && _quads[next].IsGlow == first.IsGlow; next++)
                _quads[next].Corners.CopyTo(_corners.AsSpan((next - i) * 4));
            // Texture 0 stands for no picture, or one that could not be decoded; the shader is
            // told so by isDot.
            _shader.Set("isDot", first.Texture == 0 ? 1 : 0);
            _shader.SetTexture("picture", 0, first.Texture == 0 ? Textures.White : first.Texture);
            Rlgl.SetBlendMode(first.IsGlow ? BlendMode.Additive : BlendMode.Alpha);
            fixed (Corner* corners = _corners)
                Rlgl.UpdateVertexBuffer(_buffer, corners, (next - i) * 4 * sizeof(Corner), 0);
            Rlgl.EnableVertexArray(_array);
            Rlgl.DrawVertexArrayElements(0, (next - i) * 6, null);
            Rlgl.DisableVertexArray();
        }
    }

    private void Add(ParticleSystem system, Camera camera, double now)
    {
        var material = system.SharedMaterials.Count > 0 ? system.SharedMaterials[0] : null;
        var texture = material?.Texture is { } picture ? _textures.Of(picture) : 0;
        var isGlow = material is null or { Kind: MaterialKind.Glow };
        var isLocal = system.Space == ParticleSpace.Local;
        var scale = isLocal ? system.Transform.WorldScale.X : 1;
        Vector3 right = camera.Transform.Right, up = camera.Transform.Up, eye = camera.Transform.Position;
        foreach (ref readonly var particle in system.Particles)
        {
            // Subtracting as double keeps short ages exact even when the clock has run for long.
            var age = (float)(now - particle.Born);
            var part = Math.Clamp(age / particle.Life, 0, 1);
            // Air slows it down by the same part in each second.
            var way = system.Drag > 0 ? (1 - MathF.Exp(-system.Drag * age)) / system.Drag : age;
            // With drag, speed falls off exponentially and way is its sum over time: for a Drag of
            // 2 and an age of 1, (1 - 0.135) / 2 = 0.43 instead of 1. It never gets beyond 1 /
            // Drag.
            var position = particle.Position + particle.Velocity * way;
            var velocity = particle.Velocity;
            if (isLocal)
            {
                position = system.Transform.PointToWorld(position);
                velocity = system.Transform.DirectionToWorld(velocity);
            }

            // Gravity comes after the change to world space, so that it pulls straight down
            // however the system is turned.
            position.Y -= system.Gravity * age * age / 2;
            var color = particle.Color * Along(system.ColorsOverLife, part);
            var half = particle.Size * Along(system.SizesOverLife, part) * scale / 2;
            Vector3 x, y;
            // The speed is tested before gravity is added, so a particle that starts at rest stays
            // a turned square even while it falls.
            if (system.Stretch > 0 && velocity.LengthSquared() > 1e-6f)
            {
                velocity.Y -= system.Gravity * age;
                // Half the streak: at speed 10, a Stretch of 0.1 and a half of 0.05, y is 0.5 +
                // 0.05 long, so the streak measures 1.1 by 0.1. The cross product then turns its
                // flat side to the eye.
                y = velocity * system.Stretch / 2 + Vector3.Normalize(velocity) * half;
                x = Vector3.Normalize(Vector3.Cross(y, position - eye)) * half;
            }
            else
            {
                var (sin, cos) = MathF.SinCos((particle.Angle + particle.Spin * age) * MathF.PI / 180);
                x = (right * cos + up * sin) * half;
                y = (up * cos - right * sin) * half;
            }

            AddQuad(position, x, y, new Vector4(0, 0, 1, 1), color, texture, isGlow, system.SortingOrder, eye);
        }
    }

    private void Add(SpriteRenderer renderer, Camera camera)
    {
        if (renderer.Sprite is not { } sprite)
            return;
        var size = renderer.DrawSize;
        var area = sprite.Area;
        var at = renderer.Transform;
        // Area counts from the top, but textures are uploaded with the lowest row first, so v is
        // flipped: rows 0 to 32 of 128 become 0.75 to 1.
        var uv = new Vector4(
            area.Left / sprite.Texture.Width, 1 - area.Bottom / sprite.Texture.Height,
            area.Right / sprite.Texture.Width, 1 - area.Top / sprite.Texture.Height);
        // AddQuad wants the middle, while the transform marks the pivot: with Pivot.Y 0 and a
        // height of 2, the middle lies 1 above it.
        var middle = at.Position + at.Right * ((0.5f - sprite.Pivot.X) * size.X) + at.Up * ((0.5f - sprite.Pivot.Y) * size.Y);
        AddQuad(middle, at.Right * (size.X / 2), at.Up * (size.Y / 2), uv, renderer.Color, _textures.Of(sprite.Texture), false, renderer.SortingOrder, camera.Transform.Position);
    }

    private void Add(LineRenderer line, Camera camera)
    {
        var points = line.Points;
        var material = line.SharedMaterials.Count > 0 ? line.SharedMaterials[0] : null;
        var tint = material?.Color ?? Color.White;
        var eye = camera.Transform.Position;
        for (var i = 1; i < points.Count; i++)
        {
            Vector3 from = points[i - 1], to = points[i];
            var across = Vector3.Cross(to - from, (from + to) / 2 - eye);
            // Happens for two equal points or a segment that points at the eye; there is no
            // direction across it, and normalizing would give NaN.
            if (across.LengthSquared() < 1e-10f)
                continue;
            across = Vector3.Normalize(across);
            // Parts count points, not lengths: with three points the first segment covers 0 to
            // 0.5, however short it is.
            float start = (i - 1f) / (points.Count - 1), end = (float)i / (points.Count - 1);
            var widthFrom = float.Lerp(line.StartWidth, line.EndWidth, start) / 2;
            var widthTo = float.Lerp(line.StartWidth, line.EndWidth, end) / 2;
            var colorFrom = Color.Lerp(line.StartColor, line.EndColor, start) * tint;
            var colorTo = Color.Lerp(line.StartColor, line.EndColor, end) * tint;
            ref var quad = ref Next();
            // U runs across the line and V along it, so each segment shows the whole picture once.
            quad.Corners[0] = new Corner(from - across * widthFrom, Vector2.Zero, colorFrom);
            quad.Corners[1] = new Corner(to - across * widthTo, Vector2.UnitY, colorTo);
            quad.Corners[2] = new Corner(to + across * widthTo, Vector2.One, colorTo);
            quad.Corners[3] = new Corner(from + across * widthFrom, Vector2.UnitX, colorFrom);
            quad.Texture = _textures.Of(material?.Texture);
            quad.IsGlow = material is { Kind: MaterialKind.Glow };
            quad.Order = line.SortingOrder;
            quad.Distance = Vector3.DistanceSquared(eye, (from + to) / 2);
        }
    }

    private void AddQuad(Vector3 middle, Vector3 x, Vector3 y, Vector4 uv, Color color, uint texture, bool isGlow, int order, Vector3 eye)
    {
        ref var quad = ref Next();
        quad.Corners[0] = new Corner(middle - x - y, new Vector2(uv.X, uv.Y), color);
        quad.Corners[1] = new Corner(middle - x + y, new Vector2(uv.X, uv.W), color);
        quad.Corners[2] = new Corner(middle + x + y, new Vector2(uv.Z, uv.W), color);
        quad.Corners[3] = new Corner(middle + x - y, new Vector2(uv.Z, uv.Y), color);
        quad.Texture = texture;
        quad.IsGlow = isGlow;
        quad.Order = order;
        quad.Distance = Vector3.DistanceSquared(eye, middle);
    }

    private ref Quad Next()
    {
        // Growing moves the quads to a new array, so a reference from an earlier call must not be
        // written to any more. Callers have to set every field, because old values remain in the
        // place.
        if (_count == _quads.Length)
            Array.Resize(ref _quads, _count * 2);
        return ref _quads[_count++];
    }

    private static Color Along(IReadOnlyList<Color> values, float part)
    {
        // Values are spread evenly over the life: with three of them, part 0.75 gives at = 1.5,
        // halfway between the second and third. The limit on index lets part 1 reach the last
        // value without reading past it. An empty list fails.
        var at = part * (values.Count - 1);
        var index = Math.Min((int)at, Math.Max(values.Count - 2, 0));
        return values.Count == 1 ? values[0] : Color.Lerp(values[index], values[index + 1], at - index);
    }

    private static float Along(IReadOnlyList<float> values, float part)
    {
        var at = part * (values.Count - 1);
        var index = Math.Min((int)at, Math.Max(values.Count - 2, 0));
        return values.Count == 1 ? values[0] : float.Lerp(values[index], values[index + 1], at - index);
    }

    public void Dispose()
    {
        _shader.Dispose();
        Rlgl.UnloadVertexBuffer(_buffer);
        Rlgl.UnloadVertexBuffer(_triangles);
        Rlgl.UnloadVertexArray(_array);
    }

    /// <summary>
    /// The order and sizes of these fields have to match the offsets 0, 12 and 20 in the
    /// constructor.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Corner(Vector3 position, Vector2 uv, Color color)
    {
        public Vector3 Position = position;
        public Vector2 Uv = uv;
        public Color Color = color;
    }

    [System.Runtime.CompilerServices.InlineArray(4)]
    private struct FourCorners
    {
        private Corner _first;

        public readonly void CopyTo(Span<Corner> target) => ((ReadOnlySpan<Corner>)this).CopyTo(target);
    }

    private struct Quad
    {
        public FourCorners Corners;
        public uint Texture;
        public bool IsGlow;
        public int Order;
        public float Distance;
    }
}
