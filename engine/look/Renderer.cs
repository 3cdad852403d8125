namespace Engine;

/// <summary>The base class of components that draw something at the position of their object.</summary>
public abstract class Renderer : SceneComponent, Roll<Renderer>.IMember, IClipLook
{
    [Authored] private Material[] _materials = [];
    [Authored] private int _sortingOrder;

    int Roll<Renderer>.IMember.Place { get; set; }

    /// <summary>Whether it is below a screen canvas. Then it is drawn as a part of the interface and not by cameras.</summary>
    public bool IsOnCanvas => DrawnBy is not null;

    internal CanvasDrawList? DrawnBy { get; set; }

    /// <summary>For shapes on the ground and sprites: those with higher numbers are drawn on top.</summary>
    public int SortingOrder
    {
        get => _sortingOrder;
        set => _sortingOrder = value;
    }

    /// <summary>The materials themselves. If they are assets, changes of them appear everywhere.</summary>
    public IReadOnlyList<Material> SharedMaterials
    {
        get => _materials;
        set => _materials = [.. value];
    }

    /// <summary>
    /// The renderer's own copies of the materials, created on first use. They stay the same if they are removed and set
    /// again.
    /// </summary>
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

    /// <summary>The renderer's own copy of the first material.</summary>
    public Material? Material => Materials.Count > 0 ? Materials[0] : null;

    /// <summary>
    /// Draws the object again on top, with a copy of this material. Returns the copy, with which this can be undone.
    /// </summary>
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
