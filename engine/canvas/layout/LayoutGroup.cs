namespace Engine;

/// <summary>
/// Sets the positions and sizes of the active children, in their order, but never their scale, rotation or alpha. A
/// child without a preferred size keeps its own. The four steps run in this order: measure width, place x, measure
/// height, place y.
/// </summary>
public abstract class LayoutGroup : SceneComponent, IPreferredSize
{
    [Authored] private Vector4 _padding;

    /// <summary>
    /// The name of a spacing in the theme for all four edges, or two names, for the sides and for top and bottom,
    /// instead of numbers.
    /// </summary>
    [Authored, Themed(ThemePart.Spacing)] private string? _inset;

    [Authored] private Align _childAlignment;

    internal readonly List<UiRect> Laid = [];

    /// <summary>In content: left, bottom, right, top.</summary>
    public Insets Padding
    {
        get => _inset is null ? new(_padding.X, _padding.Y, _padding.Z, _padding.W) : Theme.BuiltIn.Insets(_inset);
        set
        {
            Inset = null;
            Set(ref _padding, new Vector4(value.Left, value.Bottom, value.Right, value.Top));
        }
    }

    /// <summary>The name of the padding in the theme; null if it was set as numbers.</summary>
    public string? Inset
    {
        get => _inset;
        set => Set(ref _inset, value);
    }

    public Align ChildAlignment
    {
        get => _childAlignment;
        set => Set(ref _childAlignment, value);
    }

    public float PreferredWidth { get; protected set; } = -1;

    public float PreferredHeight { get; protected set; } = -1;

    public UiRect Rect => (UiRect)Transform;

    /// <summary>The children that this group arranges.</summary>
    protected IReadOnlyList<UiRect> Children => Laid;

    /// <summary>Sets <see cref="PreferredWidth"/>.</summary>
    protected internal abstract void MeasureWidth();

    protected internal abstract void PlaceX();

    /// <summary>Sets <see cref="PreferredHeight"/>. The widths are final by then.</summary>
    protected internal abstract void MeasureHeight();

    protected internal abstract void PlaceY();

    /// <summary>Places a child on one axis.</summary>
    /// <param name="axis">0 for x, 1 for y.</param>
    /// <param name="start">From the left, or from the top.</param>
    protected static void Place(UiRect child, int axis, float start, float size) => child.PlaceFromUpperLeft(axis, start, size);

    /// <summary>The start of content with this size on an axis, including padding and alignment.</summary>
    protected float StartOf(int axis, float size) => axis == 0
        ? Padding.Left + (Rect.Size.X - Padding.Size.X - size) * ChildAlignment.Across()
        : Padding.Top + (Rect.Size.Y - Padding.Size.Y - size) * ChildAlignment.Down();

    /// <summary>Changes a setting. If it is different, the layout is repeated.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Transform.TreeChanged();
    }

    internal void FindChildren()
    {
        Laid.Clear();
        var children = SceneObject.ChildList;
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i] is { Active: true, IsDoomed: false, Transform: UiRect { IsPlaced: false } rect } child && child.Get<LayoutElement>() is not { SwitchedOn: true, Ignored: true })
                Laid.Add(rect);
        }
    }

    /// <summary>The size that a rectangle should get on an axis.</summary>
    /// <param name="room">
    /// The available space. Content that prefers more is limited to it, so a long text breaks into lines.
    /// </param>
    internal static float PreferredSize(UiRect rect, int axis, float room = float.PositiveInfinity)
    {
        var preferred = PreferredSizeOfContent(rect, axis, out var isFixed);
        return preferred < 0 ? rect.OwnSize[axis] : isFixed ? preferred : MathF.Min(preferred, MathF.Max(room, 0));
    }

    /// <summary>The preferred size of the content; below 0 if it has none.</summary>
    /// <param name="isFixed">Whether the size was set explicitly.</param>
    private protected static float PreferredSizeOfContent(UiRect rect, int axis, out bool isFixed)
    {
        var components = rect.SceneObject.ComponentList;
        var preferred = -1f;
        isFixed = rect.IsSized(axis);
        if (isFixed)
            return rect.OwnSize[axis];
        for (var i = 1; i < components.Count; i++)
        {
            switch (components[i])
            {
                case LayoutElement { SwitchedOn: true } element when (axis == 0 ? element.PreferredWidth : element.PreferredHeight) is >= 0 and var fixedSize:
                    isFixed = true;
                    return fixedSize;
                case IPreferredSize own when components[i].SwitchedOn:
                    preferred = MathF.Max(preferred, axis == 0 ? own.PreferredWidth : own.PreferredHeight);
                    break;
            }
        }

        return preferred;
    }
}
