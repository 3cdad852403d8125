namespace Engine;

/// <summary>Arranges its children in a line.</summary>
public abstract class LineGroup : LayoutGroup
{
    [Authored] private float _spacing;

    /// <summary>The name of a spacing in the theme, instead of a number.</summary>
    [Authored, Themed(ThemePart.Spacing)] private string? _gap;

    [Authored] private bool _stretch;

    /// <summary>Whether all children get the same length, such as the buttons of a window.</summary>
    [Authored] private bool _even;

    public float Spacing
    {
        get => _gap is null ? _spacing : Theme.BuiltIn.Spacing(_gap);
        set
        {
            Gap = null;
            Set(ref _spacing, value);
        }
    }

    /// <summary>The name of the spacing in the theme; null if it was set as a number.</summary>
    public string? Gap
    {
        get => _gap;
        set => Set(ref _gap, value);
    }

    /// <summary>Whether children fill the whole width of a column or height of a row.</summary>
    public bool Stretch
    {
        get => _stretch;
        set => Set(ref _stretch, value);
    }

    /// <summary>0 for a row, 1 for a column.</summary>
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
            var size = Stretch && !child.IsSized(axis) ? room : PreferredSize(child, axis, room);
            Place(child, axis, StartOf(axis, size), size);
        }
    }

    private void PlaceAlong(float room)
    {
        if (_even && Laid.Count > 0)
        {
            var each = (room + Spacing) / Laid.Count;
            for (var i = 0; i < Laid.Count; i++)
                Place(Laid[i], Axis, StartOf(Axis, room) + i * each, each - Spacing);
            return;
        }

        var wanted = LengthOfAll();
        var shares = 0f;
        foreach (var child in Laid)
            shares += GrowOf(child);
        if (shares <= 0 && wanted > room)
        {
            PlaceCramped(room, wanted);
            return;
        }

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

    /// <summary>
    /// If there is too little space and no child grows, texts are shortened in proportion to their lengths. Other
    /// children keep their size.
    /// </summary>
    private void PlaceCramped(float room, float wanted)
    {
        var flexible = 0f;
        foreach (var child in Laid)
            flexible += Flexible(child);
        var kept = flexible > 0 ? MathF.Max(1 - (wanted - room) / flexible, 0) : 1;
        var start = StartOf(Axis, room);
        foreach (var child in Laid)
        {
            var size = LengthOf(child) - Flexible(child) * (1 - kept);
            Place(child, Axis, start, size);
            start += size + Spacing;
        }
    }

    /// <summary>The part of a child's length that is only the preferred length of its text, and can be reduced.</summary>
    private float Flexible(UiRect child) => Axis == 0 && child.SceneObject.Get<Text>() is not null
        && PreferredSizeOfContent(child, Axis, out var isFixed) is > 0 and var preferred && !isFixed ? preferred : 0;

    private float LengthOfAll()
    {
        var length = Spacing * Math.Max(Laid.Count - 1, 0);
        if (_even)
        {
            var longest = 0f;
            foreach (var child in Laid)
                longest = MathF.Max(longest, LengthOf(child));
            return length + longest * Laid.Count;
        }

        foreach (var child in Laid)
            length += LengthOf(child);
        return length;
    }

    private float WidestOf(int axis)
    {
        var widest = 0f;
        foreach (var child in Laid)
            widest = MathF.Max(widest, PreferredSize(child, axis));
        return widest;
    }

    /// <summary>For a child that grows, this is what its content needs, whatever its current length is.</summary>
    private float LengthOf(UiRect child) =>
        GrowOf(child) > 0 ? MathF.Max(PreferredSizeOfContent(child, Axis, out _), 0) : PreferredSize(child, Axis);

    private static float GrowOf(UiRect child) => child.SceneObject.Get<LayoutElement>() is { SwitchedOn: true } element ? element.Grow : 0;
}
