namespace Engine;

/// <summary>
/// Draws a body made of rigid parts. Each mesh follows a bone; all use the renderer's materials. Effects can be
/// attached to the bones.
/// </summary>
public sealed class BodyRenderer : Renderer
{
    [Authored] private Part[] _parts = [];

    public IReadOnlyList<Part> Parts
    {
        get => _parts;
        set => _parts = [.. value];
    }

    /// <summary>Finds a bone by its name, which is the name of its object.</summary>
    public Transform? Bone(string name)
    {
        foreach (var part in _parts)
        {
            if (part.Bone.SceneObject.Name == name)
                return part.Bone;
        }

        return null;
    }

    public sealed class Part : INormalised
    {
        [Authored] private Transform _bone = null!;
        [Authored] private Mesh _mesh = null!;

        /// <summary>The mesh's shapes, where it needs no file of its own.</summary>
        [Authored] private ShapeMesh.Shape[]? _shapes;

        public Part() { }

        public Part(Transform bone, Mesh mesh) => (_bone, _mesh) = (bone, mesh);

        public Transform Bone => _bone;
        public Mesh Mesh => _mesh;

        void INormalised.Normalise(string address)
        {
            if (_shapes is null)
                return;
            _mesh = ShapeMesh.Of(_shapes);
            // Copies share the mesh and need no shapes.
            _shapes = null;
        }
    }
}
