namespace Engine;

/// <summary>
/// Triangles, with the data of their corners for the shader. Front faces are clockwise. After changing the arrays, call
/// <see cref="Changed"/>, which raises <see cref="Version"/>, so that the window uploads them again.
/// </summary>
public class Mesh : Asset
{
    public Vector3[] Vertices { get; set; } = [];
    public Vector3[] Normals { get; set; } = [];
    public Vector4[] Tangents { get; set; } = [];
    public Vector2[] Uv { get; set; } = [];
    public Color[] Colors { get; set; } = [];

    /// <summary>The indices of the corners, three for each triangle.</summary>
    public ushort[] Triangles { get; set; } = [];

    public Bounds Bounds { get; set; }

    /// <summary>A mesh with fewer corners for greater distances; null if it would save nothing.</summary>
    public Mesh? Coarse { get; set; }

    public int Version { get; private set; }

    /// <summary>The renderer to which this copy belongs.</summary>
    internal MeshRenderer? Owner { get; set; }

    public void Changed() => Version++;

    public void RecalculateBounds() => Bounds = Bounds.Around(Vertices);

    /// <summary>
    /// Calculates smooth normals: each is the average of the adjacent triangles' normals, weighted by their areas.
    /// </summary>
    public void RecalculateNormals()
    {
        var normals = new Vector3[Vertices.Length];
        for (var i = 0; i + 2 < Triangles.Length; i += 3)
        {
            int a = Triangles[i], b = Triangles[i + 1], c = Triangles[i + 2];
            var normal = Vector3.Cross(Vertices[b] - Vertices[a], Vertices[c] - Vertices[a]);
            normals[a] += normal;
            normals[b] += normal;
            normals[c] += normal;
        }

        for (var i = 0; i < normals.Length; i++)
            normals[i] = normals[i].LengthSquared() > 1e-20f ? Vector3.Normalize(normals[i]) : Vector3.UnitY;
        Normals = normals;
    }

    /// <summary>Calculates tangents, along the x axis of the texture.</summary>
    public void RecalculateTangents()
    {
        var sums = new Vector3[Vertices.Length];
        for (var i = 0; Uv.Length == Vertices.Length && i + 2 < Triangles.Length; i += 3)
        {
            int a = Triangles[i], b = Triangles[i + 1], c = Triangles[i + 2];
            Vector2 u = Uv[b] - Uv[a], v = Uv[c] - Uv[a];
            var area = u.X * v.Y - v.X * u.Y;
            if (Math.Abs(area) < 1e-12f)
                continue;
            var tangent = ((Vertices[b] - Vertices[a]) * v.Y - (Vertices[c] - Vertices[a]) * u.Y) / area;
            sums[a] += tangent;
            sums[b] += tangent;
            sums[c] += tangent;
        }

        Tangents = new Vector4[Vertices.Length];
        for (var i = 0; i < sums.Length; i++)
        {
            var tangent = sums[i].LengthSquared() > 1e-20f ? Vector3.Normalize(sums[i]) : Vector3.UnitX;
            Tangents[i] = new Vector4(tangent, 1);
        }
    }

    /// <summary>Creates a copy that can be changed.</summary>
    public Mesh Clone() => new()
    {
        Name = Name,
        Vertices = [.. Vertices],
        Normals = [.. Normals],
        Tangents = [.. Tangents],
        Uv = [.. Uv],
        Colors = [.. Colors],
        Triangles = [.. Triangles],
        Bounds = Bounds,
        // A clone is made to be changed, and the coarse mesh would not match it any more.
        Coarse = null,
    };
}
