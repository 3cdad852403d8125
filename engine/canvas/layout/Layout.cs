namespace Engine;

/// <summary>
/// The layouts of a world that have to be done anew. Code never has to wait for them: reading a rectangle below one
/// does it. Widths come first, from the innermost group out and then from the outermost in; heights follow, for a
/// text's height depends on its width.
/// </summary>
internal sealed class Layout(World world)
{
    private readonly List<UiRect> _waiting = [];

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
        if (IsRunning || _waiting.Count == 0)
            return;
        for (var i = 0; i < _waiting.Count; i++)
        {
            var top = _waiting[i];
            top.AwaitsLayout = false;
            if (!top.SceneObject.IsGone)
                Rebuild(top);
        }

        _waiting.Clear();
    }

    public void Rebuild(UiRect top)
    {
        if (IsRunning)
            return;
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
        group.Gather();
        foreach (var child in group.Laid)
            MeasureWidth(child);
        group.MeasureWidth();
    }

    private static void PlaceX(UiRect rect)
    {
        if (rect.Fits(0) && IsFree(rect))
            rect.SetSize(rect.Size with { X = LayoutGroup.Wish(rect, 0, RoomOf(rect, 0)) });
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
            rect.SetSize(rect.Size with { Y = LayoutGroup.Wish(rect, 1, RoomOf(rect, 1)) });
        if (rect.Group is not { } group)
            return;
        group.PlaceY();
        foreach (var child in group.Laid)
            PlaceY(child);
    }

    /// <summary>No group decides about its size.</summary>
    private static bool IsFree(UiRect rect) => rect.IsPlaced || rect.ParentRect?.Group is null;

    /// <summary>What content has put somewhere stays inside its parent; long words get smaller or break instead.</summary>
    private static float RoomOf(UiRect rect, int axis) =>
        // A parent without a size is only a point to hang things on, and one that scrolls shows as much as it can.
        rect is { IsPlaced: true, ParentRect: { } parent } && !Scrolls(parent, axis) && parent.Size[axis] is > 0 and var room ? room - MathF.Abs(rect.AnchoredPosition[axis]) : float.PositiveInfinity;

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
