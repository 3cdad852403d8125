namespace Engine;

/// <summary>
/// Draws the interface elements below its object in the order of the tree, the last child on top. Screen canvases are
/// drawn in the order of <see cref="Order"/>. A canvas below another one is drawn as a part of it, unless it
/// <see cref="OverridesOrder"/>: then it has its own place among all canvases, and the masks above don't apply. A canvas
/// only receives pointers with a <see cref="PointerCatcher"/> on the same object.
/// </summary>
public sealed class Canvas : SceneComponent
{
    [Authored] private CanvasMode _mode;
    [Authored] private int _order;
    [Authored] private bool _overridesOrder;

    private Camera? _camera;

    public CanvasMode Mode
    {
        get => _mode;
        set
        {
            _mode = value;
            Transform.MarkMoved();
            Transform.TreeChanged();
        }
    }

    public int Order
    {
        get => _order;
        set => _order = value;
    }

    /// <summary>Whether a canvas below another one has its own place among all canvases, by its <see cref="Order"/>.</summary>
    public bool OverridesOrder
    {
        get => _overridesOrder;
        set
        {
            if (_overridesOrder == value)
                return;
            _overridesOrder = value;
            Transform.TreeChanged();
        }
    }

    /// <summary>The camera that a canvas in the scene is drawn for; screen canvases need none.</summary>
    public Camera? Camera
    {
        get => _camera.OrNull();
        set => _camera = value;
    }

    internal CanvasDrawList Drawing => field ??= new CanvasDrawList(this);

    internal bool IsRoot
    {
        get
        {
            for (var above = SceneObject.Parent; above is not null; above = above.Parent)
            {
                if (above.Transform is UiRect && above.Get<Canvas>() is { IsWorking: true })
                    return false;
            }

            return true;
        }
    }

    /// <summary>Whether its elements can receive pointers.</summary>
    internal bool IsCatching => Get<PointerCatcher>() is { IsWorking: true };

    protected override void WhenEnabled() => World.Canvases.Add(this);

    protected override void WhenDisabled() => World.Canvases.Remove(this);
}
