namespace Engine;

/// <summary>What draws something at its object's place.</summary>
public abstract class Renderer : SceneComponent, Roll<Renderer>.IMember, IClipLook
{
    [Authored] private Material[] _materials = [];
    [Authored] private int _sortingOrder;

    int Roll<Renderer>.IMember.Place { get; set; }

    /// <summary>Hangs below a screen canvas: it is drawn there, at its place in the interface, and by no camera.</summary>
    public bool IsOnCanvas => DrawnBy is not null;

    internal CanvasDrawList? DrawnBy { get; set; }

    /// <summary>Among ground shapes and sprites: the higher one is drawn on top.</summary>
    public int SortingOrder
    {
        get => _sortingOrder;
        set => _sortingOrder = value;
    }

    /// <summary>The materials as they are: those of an asset show a change everywhere.</summary>
    public IReadOnlyList<Material> SharedMaterials
    {
        get => _materials;
        set => _materials = [.. value];
    }

    /// <summary>Copies of the renderer's own, made at the first reading; they stay the same when they are taken off and set again.</summary>
    public IReadOnlyList<Material> Materials
    {
        get
        {
            for (var i = 0; i < _materials.Length; i++)
            {
                if (_materials[i].Owner != this)
                    _materials[i] = OwnCopy(_materials[i]);
            }

            return _materials;
        }
        set => SharedMaterials = value;
    }

    /// <summary>The first material, a copy of the renderer's own.</summary>
    public Material? Material => Materials.Count > 0 ? Materials[0] : null;

    /// <summary>Draws the thing once more on top, with a copy of the material; the copy is returned and takes it away again.</summary>
    public Material AddMaterial(Material material)
    {
        var own = OwnCopy(material);
        _materials = [.. _materials, own];
        return own;
    }

    public bool RemoveMaterial(Material instance)
    {
        var kept = _materials.Where(material => material != instance).ToArray();
        var found = kept.Length < _materials.Length;
        _materials = kept;
        return found;
    }

    public virtual void SetClipColor(Vector3 color)
    {
        if (Material is { } material)
            material.Color = new Color(color.X, color.Y, color.Z, material.Alpha);
    }

    public virtual void SetClipAlpha(float alpha)
    {
        if (Material is { } material)
            material.Alpha = alpha;
    }

    private Material OwnCopy(Material material)
    {
        var own = material.Clone();
        own.Owner = this;
        return own;
    }

    protected override void WhenEnabled() => World.Visuals.RendererRoll.Add(this);

    protected override void WhenDisabled() => World.Visuals.RendererRoll.Remove(this);
}
