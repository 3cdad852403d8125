namespace Engine;

/// <summary>Draws a mesh. Materials beyond the first draw it again on top.</summary>
public class MeshRenderer : Renderer, INormalised
{
    [Authored] private Mesh? _mesh;

    /// <summary>The mesh's shapes, where it needs no file of its own.</summary>
    [Authored] private ShapeMesh.Shape[]? _shapes;

    [Authored] private bool _castsShadow = true;

    public bool CastsShadow
    {
        get => _castsShadow;
        set => _castsShadow = value;
    }

    /// <summary>The mesh itself. If it belongs to an asset, changes of it appear everywhere.</summary>
    public Mesh? SharedMesh
    {
        get => _mesh;
        set => _mesh = value;
    }

    /// <summary>The renderer's own copy of the mesh, created on first use, or the mesh set here.</summary>
    public Mesh? Mesh
    {
        get
        {
            if (_mesh is not null && _mesh.Owner != this)
                Mesh = _mesh.Clone();
            return _mesh;
        }
        set
        {
            _mesh = value;
            if (value is not null)
                value.Owner = this;
        }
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
