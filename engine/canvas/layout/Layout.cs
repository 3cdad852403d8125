namespace Engine;

/// <summary>
/// The pending layouts of a world. Code never has to wait for them, because reading a rectangle first completes the
/// layouts above it. Widths are determined first, measured from the innermost group outwards and then assigned from the
/// outermost inwards. Heights follow, because the height of a text depends on its width.
/// </summary>
internal sealed class Layout(World world)
{
    private readonly List<UiRect> _waiting = [];
    private bool _isEmptying;

    public bool IsRunning { get; private set; }

    public void Add(UiRect top)
    {
        if (top.AwaitsLayout)
            return;
        top.AwaitsLayout = true;
        _waiting.Add(top);
        top.MarkMoved();
        top.Redraw();
    }

    public void Run()
    {
        if (IsRunning || _isEmptying || _waiting.Count == 0)
            return;
        _isEmptying = true;
        for (var i = 0; i < _waiting.Count; i++)
        {
            var top = _waiting[i];
            top.AwaitsLayout = false;
            if (!top.SceneObject.IsGone)
                Rebuild(top);
        }

        _waiting.Clear();
        _isEmptying = false;
    }

    public void Rebuild(UiRect top)
    {
        if (IsRunning)
            return;
        // Layouts above that have another size by now are repeated when they are read, but not while this one runs.
        top.ParentRect?.Refresh();
        IsRunning = true;
        try
        {
            MeasureWidth(top);
            PlaceX(top);
            MeasureHeight(top);
            PlaceY(top);
            Note(top);
        }
        catch (Exception failure)
        {
            world.Log.Exception(failure, $"{top} can't be laid out");
        }
        finally
        {
            IsRunning = false;
        }
    }

    private static void MeasureWidth(UiRect rect)
    {
        if (rect.Group is not { } group)
            return;
        group.FindChildren();
        foreach (var child in group.Laid)
            MeasureWidth(child);
        group.MeasureWidth();
    }

    private static void PlaceX(UiRect rect)
    {
        if (rect.Fits(0) && IsFree(rect))
            rect.SetSize(rect.Size with { X = LayoutGroup.PreferredSize(rect, 0, RoomOf(rect, 0)) });
        if (rect.Group is not { } group)
            return;
        group.PlaceX();
        foreach (var child in group.Laid)
            PlaceX(child);
    }

    private static void MeasureHeight(UiRect rect)
    {
        if (rect.Group is not { } group)
            return;
        foreach (var child in group.Laid)
            MeasureHeight(child);
        group.MeasureHeight();
    }

    private static void PlaceY(UiRect rect)
    {
        if (rect.Fits(1) && IsFree(rect))
            rect.SetSize(rect.Size with { Y = LayoutGroup.PreferredSize(rect, 1, RoomOf(rect, 1)) });
        if (rect.Group is not { } group)
            return;
        group.PlaceY();
        foreach (var child in group.Laid)
            PlaceY(child);
    }

    /// <summary>Whether no layout group determines its size.</summary>
    private static bool IsFree(UiRect rect) => rect.IsPlaced || rect.ParentRect?.Group is null;

    /// <summary>
    /// The space for an element with a place of its own: it must not be larger than its parent, so long texts get
    /// smaller or break.
    /// </summary>
    private static float RoomOf(UiRect rect, int axis) =>
        // A parent without a size is only a point for attaching children, and a parent that scrolls can hold larger
        // ones.
        rect is { IsPlaced: true, ParentRect: { } parent } && !Scrolls(parent, axis) && parent.Size[axis] is > 0 and var room ? room - rect.MarginOf(axis) : float.PositiveInfinity;

    private static bool Scrolls(UiRect rect, int axis) => rect.SceneObject.Get<ScrollView>() is { } view && (axis == 0 ? view.Horizontal : view.Vertical);

    private static void Note(UiRect rect)
    {
        rect.NoteLayout();
        if (rect.Group is not { } group)
            return;
        foreach (var child in group.Laid)
            Note(child);
    }
}
