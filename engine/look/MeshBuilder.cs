namespace Engine;

/// <summary>
/// Combines low-poly shapes into a mesh. Each face has its own corners and a flat normal, so every edge is visible.
/// </summary>
public sealed class MeshBuilder
{
    private readonly List<Vector3> _vertices = [];
    private readonly List<Vector3> _normals = [];
    private readonly List<Vector2> _uv = [];
    private readonly List<Color> _colors = [];
    private readonly List<ushort> _triangles = [];

    /// <summary>The colour of what is added next.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>The position, rotation and scale of the shapes that are added next.</summary>
    public Matrix4x4 Place { get; set; } = Matrix4x4.Identity;

    /// <summary>Adds a flat polygon. Its corners are clockwise when seen from the front.</summary>
    public void Face(params ReadOnlySpan<Vector3> corners)
    {
        if (_vertices.Count + corners.Length > ushort.MaxValue)
            throw new InvalidOperationException($"A mesh can have up to {ushort.MaxValue} vertices; split it.");
        var normal = Vector3.Zero;
        var first = _vertices.Count;
        foreach (var corner in corners)
            _vertices.Add(Vector3.Transform(corner, Place));
        for (var i = 2; i < corners.Length; i++)
            normal += Vector3.Cross(_vertices[first + i - 1] - _vertices[first], _vertices[first + i] - _vertices[first]);
        normal = normal.LengthSquared() > 1e-20f ? Vector3.Normalize(normal) : Vector3.UnitY;
        for (var i = 0; i < corners.Length; i++)
        {
            _normals.Add(normal);
            _colors.Add(Color);
            _uv.Add(i switch { 0 => new(0, 0), 1 => new(0, 1), 2 => new(1, 1), _ => new(1, 0) });
        }

        for (var i = 2; i < corners.Length; i++)
        {
            _triangles.Add((ushort)first);
            _triangles.Add((ushort)(first + i - 1));
            _triangles.Add((ushort)(first + i));
        }
    }

    /// <summary>Adds a box around the origin. The taper scales its upper face, and the bevel cuts its edges.</summary>
    public void Box(Vector3 size, float bevel = 0, float taper = 1)
    {
        var half = size / 2;
        bevel = Math.Clamp(bevel, 0, Math.Min(half.X, Math.Min(half.Y, half.Z)) * 0.95f);
        // The six faces, smaller by the bevel, then the twelve edges and the eight corners between them.
        Span<Vector3> corner = stackalloc Vector3[24];
        for (var i = 0; i < 8; i++)
        {
            var sign = new Vector3((i & 1) == 0 ? -1 : 1, (i & 2) == 0 ? -1 : 1, (i & 4) == 0 ? -1 : 1);
            var scale = sign.Y > 0 ? new Vector3(taper, 1, taper) : Vector3.One;
            var at = sign * half * scale;
            corner[i * 3] = at - new Vector3(0, sign.Y, sign.Z) * bevel;
            corner[i * 3 + 1] = at - new Vector3(sign.X, 0, sign.Z) * bevel;
            corner[i * 3 + 2] = at - new Vector3(sign.X, sign.Y, 0) * bevel;
        }

        for (var axis = 0; axis < 3; axis++)
        {
            int u = 1 << (axis + 1) % 3, v = 1 << (axis + 2) % 3, side = 1 << axis;
            Quad(corner[axis], corner[v * 3 + axis], corner[(u | v) * 3 + axis], corner[u * 3 + axis]);
            Quad(corner[side * 3 + axis], corner[(side | u) * 3 + axis], corner[(side | u | v) * 3 + axis], corner[(side | v) * 3 + axis]);
        }

        if (bevel <= 0)
            return;
        for (var axis = 0; axis < 3; axis++)
        {
            int u = (axis + 1) % 3, v = (axis + 2) % 3, along = 1 << axis;
            for (var i = 0; i < 4; i++)
            {
                var at = ((i & 1) != 0 ? 1 << u : 0) | ((i & 2) != 0 ? 1 << v : 0);
                Outward(corner[at * 3 + u], corner[(at | along) * 3 + u], corner[(at | along) * 3 + v], corner[at * 3 + v]);
            }
        }

        for (var i = 0; i < 8; i++)
            Outward(corner[i * 3], corner[i * 3 + 1], corner[i * 3 + 2]);
    }

    /// <summary>Adds an upright prism. With a taper of 0 it is a cone.</summary>
    public void Prism(Vector3 size, int sides, float taper = 1)
    {
        sides = Math.Clamp(sides, 3, 64);
        Span<Vector3> lower = stackalloc Vector3[sides];
        Span<Vector3> upper = stackalloc Vector3[sides];
        for (var i = 0; i < sides; i++)
        {
            // It is rotated by half a side, so that a prism with four sides is aligned like a box.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.5f) / sides);
            lower[i] = new Vector3(sin * size.X, -size.Y, cos * size.Z) / 2;
            upper[i] = new Vector3(sin * size.X * taper, size.Y, cos * size.Z * taper) / 2;
        }

        for (var i = 0; i < sides; i++)
        {
            var next = (i + 1) % sides;
            if (taper > 0)
                Outward(lower[i], upper[i], upper[next], lower[next]);
            else
                Outward(lower[i], upper[i], lower[next]);
        }

        if (taper > 0)
            Face(upper);
        lower.Reverse();
        Face(lower);
    }

    /// <summary>Adds a sphere made of flat faces. More rings make it rounder.</summary>
    public void Ball(Vector3 size, int rings = 4)
    {
        rings = Math.Clamp(rings, 2, 24);
        var sides = rings * 2;
        for (var ring = 0; ring < rings; ring++)
        {
            for (var side = 0; side < sides; side++)
            {
                Vector3 a = At(ring, side), b = At(ring + 1, side), c = At(ring + 1, side + 1), d = At(ring, side + 1);
                if (ring == 0)
                    Outward(a, b, c);
                else if (ring == rings - 1)
                    Outward(a, b, d);
                else
                    Outward(a, b, c, d);
            }
        }

        Vector3 At(int ring, int side)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * ring / rings);
            var (along, across) = MathF.SinCos(MathF.Tau * side / sides);
            return new Vector3(sin * along, cos, sin * across) * size / 2;
        }
    }

    /// <summary>Adds a flat ring on the ground, or a disc if the inner radius is 0.</summary>
    public void Ring(float inner, float outer, int sides = 32)
    {
        for (var i = 0; i < sides; i++)
        {
            Vector3 a = At(i, inner), b = At(i, outer), c = At(i + 1, outer), d = At(i + 1, inner);
            if (inner > 0)
                Face(a, b, c, d);
            else
                Face(a, b, c);
        }

        Vector3 At(int side, float radius)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * side / sides);
            return new Vector3(sin, 0, cos) * radius;
        }
    }

    /// <summary>Writes everything added so far into a mesh.</summary>
    public Mesh WriteTo(Mesh mesh)
    {
        mesh.Vertices = [.. _vertices];
        mesh.Normals = [.. _normals];
        mesh.Uv = [.. _uv];
        mesh.Colors = [.. _colors];
        mesh.Triangles = [.. _triangles];
        mesh.RecalculateBounds();
        mesh.Changed();
        return mesh;
    }

    public Mesh Build() => WriteTo(new Mesh());

    private void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d) => Outward(a, b, c, d);

    /// <summary>Adds a face of a convex shape around the origin, with its front facing outwards.</summary>
    private void Outward(params ReadOnlySpan<Vector3> corners)
    {
        var normal = Vector3.Zero;
        var middle = Vector3.Zero;
        for (var i = 2; i < corners.Length; i++)
            normal += Vector3.Cross(corners[i - 1] - corners[0], corners[i] - corners[0]);
        foreach (var corner in corners)
            middle += corner;
        if (Vector3.Dot(normal, middle) >= 0)
        {
            Face(corners);
            return;
        }

        Span<Vector3> turned = stackalloc Vector3[corners.Length];
        corners.CopyTo(turned);
        turned.Reverse();
        Face(turned);
    }
}
