namespace Engine;

/// <summary>
/// The rectangle of an interface element. It hangs with its anchors on its parent's rectangle, 0 to 1 from the
/// lower left; where they lie apart, it stretches with the parent. On a screen canvas a world position is a
/// pixel, counted from the lower left, and a local unit is a pixel of a screen of 1920 × 1080.
/// <para>Its geometry is never out of date: reading it first does the layouts above that are due.</para>
/// <para>The parent of an element is another element, or whatever carries its canvas.</para>
/// <para>Content says where it hangs in words: a <see cref="Place"/>, a margin, a width and a height. Where a size is left
/// out, the element is as large as what it holds.</para>
/// </summary>
public sealed class UiRect : Transform, INormalised
{
    [Authored] private Vector2 _anchorMin = new(0.5f);
    [Authored] private Vector2 _anchorMax = new(0.5f);
    [Authored] private Vector2 _pivot = new(0.5f);
    [Authored] private Vector2 _anchoredPosition;
    [Authored] private Vector2 _sizeDelta;

    /// <summary>In a row, column or grid it lifts the element out of the line.</summary>
    [Authored] private Place? _place;

    /// <summary>How far it keeps from the edges that it hangs on.</summary>
    [Authored, Themed(ThemePart.Spacing)] private string? _margin;

    [Authored] private Length? _width;
    [Authored] private Length? _height;

    private Vector2 _size;
    private Vector3 _local;
    private Vector2 _laidOutSize;

    /// <summary>The size that code or content gave it, while a layout gives it another one.</summary>
    private Vector2? _ownSize;

    private LayoutGroup? _group;
    private FitContent? _fit;
    private bool _knowsParts;

    /// <summary>The list that draws this rectangle; it has to be made anew when something here changes.</summary>
    internal CanvasDrawList? DrawnBy;

    /// <summary>Waits in the queue of layouts.</summary>
    internal bool AwaitsLayout;

    /// <summary>Where the lower left corner hangs, as a part of the parent's rectangle.</summary>
    public Vector2 AnchorMin
    {
        get => Read(ref _anchorMin);
        set => Write(ref _anchorMin, value, resizes: true);
    }

    /// <summary>Where the upper right corner hangs.</summary>
    public Vector2 AnchorMax
    {
        get => Read(ref _anchorMax);
        set => Write(ref _anchorMax, value, resizes: true);
    }

    /// <summary>The point that positions, rotation and scale mean, as a part of the own rectangle.</summary>
    public Vector2 Pivot
    {
        get => Read(ref _pivot);
        set => Write(ref _pivot, value);
    }

    /// <summary>From the place between the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => Read(ref _anchoredPosition);
        set => Write(ref _anchoredPosition, value);
    }

    /// <summary>The size less the span of the anchors; with both anchors on one point it is the size.</summary>
    public Vector2 SizeDelta
    {
        get => Read(ref _sizeDelta);
        set => Write(ref _sizeDelta, value, resizes: true);
    }

    public Vector2 Size
    {
        get
        {
            Refresh();
            return _size;
        }
    }

    /// <summary>The rectangle in its own local space, around the pivot.</summary>
    public Rect Rect
    {
        get
        {
            Refresh();
            return new Rect(-_pivot.X * _size.X, -_pivot.Y * _size.Y, _size.X, _size.Y);
        }
    }

    /// <summary>In the world; on a screen canvas these are pixels.</summary>
    public Corners Corners
    {
        get
        {
            var rect = Rect;
            return new Corners(
                PointToWorld(new(rect.Left, rect.Bottom, 0)),
                PointToWorld(new(rect.Left, rect.Top, 0)),
                PointToWorld(new(rect.Right, rect.Top, 0)),
                PointToWorld(new(rect.Right, rect.Bottom, 0)));
        }
    }

    /// <summary>Counts from the parent's pivot; writing it moves <see cref="AnchoredPosition"/>.</summary>
    public override Vector3 LocalPosition
    {
        get
        {
            Refresh();
            return _local;
        }
        set
        {
            base.LocalPosition = new Vector3(0, 0, value.Z);
            Refresh();
            AnchoredPosition += new Vector2(value.X, value.Y) - new Vector2(_local.X, _local.Y);
        }
    }

    internal Vector2 OwnSize => _ownSize ?? Size;

    /// <summary>Hangs where content has put it; no layout moves it.</summary>
    internal bool IsPlaced => _place is not null;

    internal UiRect? ParentRect => SceneObject?.Parent?.Transform as UiRect;

    internal LayoutGroup? Group
    {
        get
        {
            FindParts();
            return _group;
        }
    }

    internal FitContent? Fit
    {
        get
        {
            FindParts();
            return _fit;
        }
    }

    private bool FitsSomewhere => Fit is not null || Fits(0) || Fits(1);

    private Canvases? Canvases => SceneObject is { IsTemplate: false } ? World.Canvases : null;

    /// <summary>Takes its size on an axis from what it holds.</summary>
    internal bool Fits(int axis) =>
        Fit is { } fit && (axis == 0 ? fit.Width : fit.Height) || _place is { } place && place[axis] is not null && !IsSized(axis);

    /// <summary>Content has given it a size on an axis, whatever it holds.</summary>
    internal bool IsSized(int axis) => (axis == 0 ? _width : _height) is not null;

    void INormalised.Normalise(string address)
    {
        if (_place is { } && (_anchorMin != new Vector2(0.5f) || _anchorMax != new Vector2(0.5f)))
            throw new InvalidOperationException($"{SceneObject.Name} has both a \"place\" and anchors. Remove the anchors.");
        // Below an object that is no rectangle it may stand where any other would.
        if (base.LocalPosition is { } at && (at.X != 0 || at.Y != 0))
        {
            _anchoredPosition += new Vector2(at.X, at.Y);
            base.LocalPosition = new Vector3(0, 0, at.Z);
        }

        var margin = _margin is null ? default : Theme.BuiltIn.Insets(_margin);
        Hang(0, _width, margin.Left, margin.Right);
        Hang(1, _height, margin.Bottom, margin.Top);
    }

    /// <summary>Turns the words for one axis into anchors.</summary>
    private void Hang(int axis, Length? length, float before, float after)
    {
        if (_place is not { } place)
        {
            if (length is { IsShare: true })
                throw new InvalidOperationException($"The size of {SceneObject.Name} is a share of its parent's, so it needs a \"place\".");
            _sizeDelta[axis] = length?.Value ?? _sizeDelta[axis];
            return;
        }

        // What spans the parent but has a length of its own stands in its middle.
        var at = place[axis] ?? 0.5f;
        var share = length is null && place[axis] is null ? 1 : length is { IsShare: true } part ? part.Value : 0;
        _anchorMin[axis] = at * (1 - share);
        _anchorMax[axis] = _anchorMin[axis] + share;
        if (share > 0)
        {
            _sizeDelta[axis] = -before - after;
            _anchoredPosition[axis] += before - _pivot[axis] * (before + after);
            return;
        }

        // What grows with its content does so away from the edge that it hangs on.
        if (length is null)
            _pivot[axis] = at;
        _sizeDelta[axis] = length?.Value ?? _sizeDelta[axis];
        _anchoredPosition[axis] += (_pivot[axis] - at) * _sizeDelta[axis] + before * (1 - at) - after * at;
    }

    /// <summary>Hangs it between two anchors and sets both the offsets of its corners from them.</summary>
    public void Stretch(Vector2 anchorMin, Vector2 anchorMax, Insets margin = default)
    {
        AnchorMin = anchorMin;
        AnchorMax = anchorMax;
        SizeDelta = -margin.Size;
        AnchoredPosition = new Vector2(margin.Left, margin.Bottom) - _pivot * margin.Size;
    }

    /// <summary>Covers the parent, less a margin.</summary>
    public void Stretch(Insets margin = default) => Stretch(Vector2.Zero, Vector2.One, margin);

    /// <summary>Sets the size, wherever the anchors are.</summary>
    public void SetSize(Vector2 size) => SizeDelta += size - Size;

    /// <summary>Lays out this rectangle and all below it at once, text sizes included.</summary>
    public void Rebuild()
    {
        if (Canvases is not { } canvases)
            return;
        canvases.Layout.Run();
        canvases.Layout.Rebuild(this);
    }

    /// <summary>A point of the screen in local space, on the plane of this rectangle.</summary>
    /// <param name="camera">The one that draws a world canvas; none for a screen canvas.</param>
    public Vector2 ToLocal(Vector2 screenPoint, Camera? camera = null)
    {
        var point = new Vector3(screenPoint, 0);
        if (camera is not null)
        {
            var (origin, direction) = camera.RayThrough(screenPoint);
            var facing = Vector3.Dot(direction, Forward);
            // Seen from the side, the plane is a line: the point on the ray next to it serves.
            point = origin + direction * (MathF.Abs(facing) < 1e-6f ? 0 : Vector3.Dot(Position - origin, Forward) / facing);
        }

        var local = PointToLocal(point);
        return new Vector2(local.X, local.Y);
    }

    /// <summary>What the content here would like to have has changed; the layouts that depend on it are done anew.</summary>
    internal void WishChanged()
    {
        if (Canvases is not { Layout.IsRunning: false } canvases)
            return;
        var top = Group is not null || FitsSomewhere ? this : null;
        for (var at = this; !at.IsPlaced && at.ParentRect is { Group: not null } group; at = group)
            top = group;
        if (top is not null)
            canvases.Layout.Add(top);
    }

    /// <summary>Something that is drawn here has changed.</summary>
    internal void Redraw() => DrawnBy?.Outdate();

    internal override void TreeChanged()
    {
        _knowsParts = false;
        Redraw();
        // A canvas that comes, goes or changes its order here does so in the list above as well.
        ParentRect?.Redraw();
        WishChanged();
    }

    /// <summary>Where a layout puts it: on one axis, from the upper left corner of the parent.</summary>
    internal void PlaceFromUpperLeft(int axis, float start, float size)
    {
        Refresh();
        _ownSize ??= _size;
        if (_anchorMin != Vector2.UnitY || _anchorMax != Vector2.UnitY)
        {
            _sizeDelta = _size;
            _anchorMin = _anchorMax = Vector2.UnitY;
        }

        _sizeDelta[axis] = size;
        _anchoredPosition[axis] = axis == 0 ? start + size * _pivot.X : size * (_pivot.Y - 1) - start;
        MarkMoved();
    }

    /// <summary>Remembers for which size the layout here has been done.</summary>
    internal void NoteLayout() => _laidOutSize = Size;

    protected internal override void MarkMoved()
    {
        // A canvas in the scene that moves as a whole looks the same as before.
        if (DrawnBy is { InScene: true } list && list.Canvas.SceneObject == SceneObject)
        {
            list.IsHeld = true;
            base.MarkMoved();
            list.IsHeld = false;
            return;
        }

        Redraw();
        base.MarkMoved();
    }

    private protected override void Settle()
    {
        var canvases = Canvases;
        canvases?.Layout.Run();
        if (!IsStale)
            return;
        var parent = SceneObject?.Parent?.Transform;
        var holder = parent as UiRect;
        if (canvases is not null && holder is null && SceneObject!.Get<Canvas>() is { Mode: CanvasMode.Screen })
        {
            // The root of a screen's canvas covers the screen, wherever it hangs.
            _size = canvases.ScreenSize / canvases.Scale;
            _local = new Vector3(_pivot * canvases.ScreenSize, 0);
            Settle(null, _local, new Vector3(canvases.Scale));
        }
        else
        {
            var room = holder?.Rect ?? default;
            _size = room.Size * (_anchorMax - _anchorMin) + _sizeDelta;
            var anchor = room.Position + room.Size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot);
            _local = new Vector3(anchor + _anchoredPosition, base.LocalPosition.Z);
            parent?.Refresh();
            Settle(parent, _local, LocalScale);
        }

        if (canvases is { Layout.IsRunning: false } && _size != _laidOutSize && (Group is not null || FitsSomewhere))
        {
            canvases.Layout.Rebuild(this);
            Refresh();
        }
    }

    private void FindParts()
    {
        if (_knowsParts)
            return;
        _knowsParts = true;
        _group = SceneObject.Get<LayoutGroup>() is { SwitchedOn: true } group ? group : null;
        _fit = SceneObject.Get<FitContent>() is { SwitchedOn: true } fit ? fit : null;
    }

    private Vector2 Read(ref Vector2 field)
    {
        Refresh();
        return field;
    }

    private void Write(ref Vector2 field, Vector2 value, bool resizes = false)
    {
        // Whatever a layout has still to do must not undo this afterwards.
        Refresh();
        if (field == value)
            return;
        field = value;
        MarkMoved();
        Redraw();
        if (resizes)
            _ownSize = null;
        // In a group it is the group that decides about places.
        if (resizes || ParentRect?.Group is not null)
            WishChanged();
    }
}
