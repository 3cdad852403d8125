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

    /// <summary>The mesh as it is; writing to an asset's changes it everywhere.</summary>
    public Mesh? SharedMesh
    {
        get => _mesh;
        set => _mesh = value;
    }

    /// <summary>A copy of the renderer's own, made at the first reading, or the one that it has been given here.</summary>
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
