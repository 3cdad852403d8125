namespace Engine;

/// <summary>Draws a mesh. Materials beyond the first draw it again on top.</summary>
public class MeshRenderer : Renderer, INormalised
{
    [Authored] private Mesh? _mesh;

    /// <summary>The mesh's shapes, where it needs no file of its own.</summary>
    [Authored] private ShapeMesh.Shape[]? _shapes;

    [Authored] private bool _castsShadow = true;

    private bool _ownsMesh;

    public bool CastsShadow
    {
        get => _castsShadow;
        set => _castsShadow = value;
    }

    /// <summary>The mesh as it is; writing to an asset's changes it everywhere.</summary>
    public Mesh? SharedMesh
    {
        get => _mesh;
        set
        {
            _mesh = value;
            _ownsMesh = false;
        }
    }

    /// <summary>A copy of the renderer's own, made at the first reading.</summary>
    public Mesh? Mesh
    {
        get
        {
            if (_mesh is not null && !_ownsMesh)
            {
                _mesh = _mesh.Clone();
                _ownsMesh = true;
            }

            return _mesh;
        }
        set => SharedMesh = value;
    }

    void INormalised.Normalise(string address)
    {
        if (_shapes is null)
            return;
        _mesh = ShapeMesh.Of(_shapes);
        // Copies share the mesh and need no shapes.
        _shapes = null;
    }
}
