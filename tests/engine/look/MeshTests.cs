/*
 * Checks the geometry that MeshBuilder makes, and how MeshRenderer shares meshes and materials
 * until one renderer asks for its own. The shapes are judged by sums over their triangles and not
 * by vertex lists, so a builder may split faces differently without breaking the test.
 */
namespace Engine.Tests;

public sealed class MeshTests
{
    public static TheoryData<string, Action<MeshBuilder>> Shapes => new()
    {
        { "box", builder => builder.Box(new(1, 2, 3)) },
        { "box with cut edges and a smaller top", builder => builder.Box(new(1, 2, 3), 0.1f, 0.7f) },
        { "prism", builder => builder.Prism(new(1, 2, 1), 6) },
        { "cone", builder => builder.Prism(new(1, 2, 1), 5, 0) },
        { "ball", builder => builder.Ball(new(2, 2, 2)) },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void IsClosedAndLooksOutwards(string name, Action<MeshBuilder> add)
    {
        var builder = new MeshBuilder();
        add(builder);
        var mesh = builder.Build();
        var volume = 0f;
        // The area vectors of a closed surface add up to zero. A missing face of 1 by 2 would
        // leave a vector of length 4, since the cross product is twice the area.
        var open = Vector3.Zero;
        for (var i = 0; i < mesh.Triangles.Length; i += 3)
        {
            Vector3 a = mesh.Vertices[mesh.Triangles[i]], b = mesh.Vertices[mesh.Triangles[i + 1]], c = mesh.Vertices[mesh.Triangles[i + 2]];
            var area = Vector3.Cross(b - a, c - a);
            open += area;
            // Each triangle forms a tetrahedron with the origin, and their signed volumes add up
            // to that of the shape.
            volume += Vector3.Dot(a, area) / 6;
            Assert.True(Vector3.Dot(area, mesh.Normals[mesh.Triangles[i]]) >= 0, $"{name}: normal against its face");
            // The sum of the corners points from the origin to the middle of the triangle. This
            // test of direction needs a convex shape around the origin, so a new shape must be one
            // too.
            Assert.True(Vector3.Dot(area, a + b + c) > -1e-5f, $"{name}: a face looks inwards");
        }

        Assert.True(open.Length() < 1e-4f, $"{name}: has a hole, {open}");
        Assert.True(volume > 0.3f, $"{name}: {volume}");
    }

    [Fact]
    public void RenderersShareUntilOneAsksForItsOwn()
    {
        using var world = new World();
        var mesh = new MeshBuilder().Build();
        var material = new Material();
        MeshRenderer New()
        {
            var renderer = new SceneObject(world, "o").Add<MeshRenderer>();
            renderer.SharedMesh = mesh;
            renderer.SharedMaterials = [material];
            return renderer;
        }

        MeshRenderer one = New(), two = New();
        // Reading Material gives this renderer its own copy, so the colour must not reach the
        // other renderer. Reading Mesh below does the same for the mesh.
        one.Material!.Color = Color.Black;
        Assert.NotSame(mesh, one.Mesh);
        Assert.Same(mesh, two.SharedMesh);
        Assert.Equal(Color.White, two.SharedMaterials[0].Color);
        var (visible, own) = (one.SharedMaterials, one.Material);
        one.SharedMaterials = [material];
        // Putting the earlier list back must bring back the own material as it was, without a
        // second copy being made of it.
        one.SharedMaterials = visible;
        Assert.Same(own, one.Material);
        var built = new Mesh();
        one.Mesh = built;
        // A mesh assigned through Mesh already belongs to the renderer, so reading it must not
        // copy it.
        Assert.Same(built, one.Mesh);
        var added = one.AddMaterial(material);
        Assert.Equal(2, one.Materials.Count);
        Assert.True(one.RemoveMaterial(added));
        Assert.Single(one.Materials);
        Assert.Equal(2, world.Visuals.Renderers.Length);
        // Switching off takes a renderer out of the world's list at once, without destroying it.
        one.SwitchedOn = false;
        Assert.Same(two, world.Visuals.Renderers[0]);
    }
}
