/*
 * Builds a simple figure out of boxes: a unit with one child object per bone, and a BodyRenderer
 * that draws a mesh at each bone. The three meshes are built once and shared by all figures, while
 * objects and material are made anew for each.
 */
using System.Numerics;
using Engine;

namespace Gallery;

internal static class Figure
{
    private static readonly Mesh Torso = Make(b => b.Box(new(0.62f, 0.62f, 0.36f), 0.08f, 1.15f));
    private static readonly Mesh Head = Make(b => b.Box(new(0.42f, 0.42f, 0.42f), 0.1f));
    private static readonly Mesh Limb = Make(b => b.Box(new(0.18f, 0.4f, 0.2f), 0.05f));

    public static SceneObject Make(SceneObject parent, Color color)
    {
        var unit = new SceneObject(parent.World, "Unit", parent);
        var parts = new List<BodyRenderer.Part>();
        Bone(Torso, 0, 1.15f);
        Bone(Head, 0, 1.75f);
        // Runs for -1 and 1, which mirrors five limbs to both sides; with torso and head that
        // makes 12 parts.
        for (var side = -1; side <= 1; side += 2)
        {
            Bone(Limb, side * 0.45f, 1.3f);
            Bone(Limb, side * 0.45f, 0.95f);
            Bone(Limb, side * 0.17f, 0.65f);
            Bone(Limb, side * 0.17f, 0.25f);
            Bone(Limb, side * 0.2f, 1.4f);
        }

        var body = new BodyRenderer { Parts = parts, SharedMaterials = [new Material { Color = color }] };
        unit.Add(body);
        return unit;

        void Bone(Mesh mesh, float x, float y)
        {
            // Named before the part is added, so the numbers run from Bone0 to Bone11.
            var bone = new SceneObject(parent.World, $"Bone{parts.Count}", unit);
            bone.Transform.LocalPosition = new Vector3(x, y, 0);
            parts.Add(new BodyRenderer.Part(bone.Transform, mesh));
        }
    }

    private static Mesh Make(Action<MeshBuilder> add)
    {
        var builder = new MeshBuilder();
        add(builder);
        return builder.Build();
    }
}
