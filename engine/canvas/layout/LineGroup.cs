namespace Engine;

/// <summary>Children one after the other along one axis.</summary>
public abstract class LineGroup : LayoutGroup
{
    [Authored] private float _spacing;

    /// <summary>A spacing of the theme by its name, in place of a number.</summary>
    [Authored] private string? _gap;

    [Authored] private bool _stretch;

    public float Spacing
    {
        get => _gap is null ? _spacing : Theme.BuiltIn.Spacing(_gap);
        set
        {
            Gap = null;
            Set(ref _spacing, value);
        }
    }

    /// <summary>The name of the spacing in the theme, or none when it has been set as a number.</summary>
    public string? Gap
    {
        get => _gap;
        set => Set(ref _gap, value);
    }

    /// <summary>Children fill the whole width of a column, or the whole height of a row.</summary>
    public bool Stretch
    {
        get => _stretch;
        set => Set(ref _stretch, value);
    }

    /// <summary>0 when the children stand side by side, 1 when they stand on top of each other.</summary>
    private protected abstract int Axis { get; }

    protected internal override void MeasureWidth() => PreferredWidth = Measure(0);

    protected internal override void PlaceX() => Place(0);

    protected internal override void MeasureHeight() => PreferredHeight = Measure(1);

    protected internal override void PlaceY() => Place(1);

    private float Measure(int axis) => Padding.Size[axis] + (axis == Axis ? LengthOfAll() : WidestOf(axis));

    private void Place(int axis)
    {
        var room = Rect.Size[axis] - Padding.Size[axis];
        if (axis == Axis)
            PlaceAlong(room);
        else
            PlaceAcross(axis, room);
    }

    private void PlaceAcross(int axis, float room)
    {
        foreach (var child in Laid)
        {
            var size = Stretch ? room : Wish(child, axis, room);
            Place(child, axis, StartOf(axis, size), size);
        }
    }

    private void PlaceAlong(float room)
    {
        var wanted = LengthOfAll();
        var shares = 0f;
        foreach (var child in Laid)
            shares += GrowOf(child);
        var start = StartOf(Axis, shares > 0 ? room : wanted);
        foreach (var child in Laid)
        {
            var size = LengthOf(child);
            if (shares > 0)
                size = MathF.Max(size + (room - wanted) * GrowOf(child) / shares, 0);
            Place(child, Axis, start, size);
            start += size + Spacing;
        }
    }

    private float LengthOfAll()
    {
        var length = Spacing * Math.Max(Laid.Count - 1, 0);
        foreach (var child in Laid)
            length += LengthOf(child);
        return length;
    }

    private float WidestOf(int axis)
    {
        var widest = 0f;
        foreach (var child in Laid)
            widest = MathF.Max(widest, Wish(child, axis));
        return widest;
    }

    /// <summary>Who grows begins with what its content needs, whatever size it had before.</summary>
    private float LengthOf(UiRect child) => GrowOf(child) > 0 ? MathF.Max(WishOfContent(child, Axis, out _), 0) : Wish(child, Axis);

    private static float GrowOf(UiRect child) => child.SceneObject.Get<LayoutElement>() is { SwitchedOn: true } element ? element.Grow : 0;
}
