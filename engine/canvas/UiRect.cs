namespace Engine;

/// <summary>
/// The rectangle of an interface element. Its anchors are points in the parent's rectangle, from 0 to 1 from the lower
/// left corner. If they differ, the element stretches with its parent. On a screen canvas, world positions are pixels
/// from the lower left corner of the screen, and local units are pixels of a screen of 1920 × 1080.
/// <para>Its geometry is always up to date: reading it first completes all pending layouts above it.</para>
/// <para>The parent of an element is another element or the object with the canvas.</para>
/// <para>Content describes the position in words, with a <see cref="Place"/>, a margin, a width and a height. Without a
/// size, the element is as large as its content.</para>
/// </summary>
public sealed class UiRect : Transform, INormalised
{
    [Authored] private Vector2 _anchorMin = new(0.5f);
    [Authored] private Vector2 _anchorMax = new(0.5f);
    [Authored] private Vector2 _pivot = new(0.5f);
    [Authored] private Vector2 _anchoredPosition;
    [Authored] private Vector2 _sizeDelta;

    /// <summary>In a row, column or grid, this takes the element out of the layout.</summary>
    [Authored] private Place? _place;

    /// <summary>The distance to the edges of the parent to which the element is attached.</summary>
    [Authored, Themed(ThemePart.Spacing)] private string? _margin;

    [Authored] private Length? _width;
    [Authored] private Length? _height;

    private Vector2 _size;
    private Vector3 _local;
    private Vector2 _laidOutSize, _laidOutRoom;

    /// <summary>The size set by code or content, while a layout overrides it.</summary>
    private Vector2? _ownSize;

    private LayoutGroup? _group;
    private FitContent? _fit;
    private bool _knowsParts;

    /// <summary>The list that draws this rectangle. It is outdated when something here changes.</summary>
    internal CanvasDrawList? DrawnBy;

    /// <summary>Whether it is in the queue of layouts.</summary>
    internal bool AwaitsLayout;

    /// <summary>The point in the parent's rectangle to which the lower left corner is attached, from 0 to 1.</summary>
    public Vector2 AnchorMin
    {
        get => Read(ref _anchorMin);
        set => Write(ref _anchorMin, value, resizes: true);
    }

    /// <summary>The point in the parent's rectangle to which the upper right corner is attached, from 0 to 1.</summary>
    public Vector2 AnchorMax
    {
        get => Read(ref _anchorMax);
        set => Write(ref _anchorMax, value, resizes: true);
    }

    /// <summary>The origin of its position, rotation and scale in its own rectangle, from 0 to 1.</summary>
    public Vector2 Pivot
    {
        get => Read(ref _pivot);
        set => Write(ref _pivot, value);
    }

    /// <summary>The vector from the anchors (if they differ, from the point between them) to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => Read(ref _anchoredPosition);
        set => Write(ref _anchoredPosition, value);
    }

    /// <summary>The size minus the distance between the anchors. If both are the same point, this is the size.</summary>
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

    /// <summary>Relative to the parent's pivot. Setting it changes <see cref="AnchoredPosition"/>.</summary>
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

    /// <summary>Whether content has set its place, so that no layout moves it.</summary>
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

    /// <summary>The size of the parent, which limits that of an element with a place.</summary>
    private Vector2 Room => IsPlaced && ParentRect is { } parent ? parent.Size : default;

    private bool FitsSomewhere => Fit is not null || Fits(0) || Fits(1);

    private Canvases? Canvases => SceneObject is { IsTemplate: false } ? World.Canvases : null;

    /// <summary>Whether its size on an axis depends on its content.</summary>
    internal bool Fits(int axis) =>
        Fit is { } fit && (axis == 0 ? fit.Width : fit.Height) || _place is { } place && place[axis] is not null && !IsSized(axis);

    /// <summary>Whether its description in content sets its size on an axis.</summary>
    internal bool IsSized(int axis) => (axis == 0 ? _width : _height) is not null;

    /// <summary>
    /// How far its margin keeps it from the place in its parent. What has moved it since, such as a flight across the
    /// screen, doesn't count.
    /// </summary>
    internal float MarginOf(int axis)
    {
        if (_margin is null || _place?[axis] is not { } at)
            return 0;
        var margin = Theme.BuiltIn.Insets(_margin);
        var (before, after) = axis == 0 ? (margin.Left, margin.Right) : (margin.Bottom, margin.Top);
        return MathF.Abs(before * (1 - at) - after * at);
    }

    void INormalised.Normalise(string address)
    {
        if (_place is { } && (_anchorMin != new Vector2(0.5f) || _anchorMax != new Vector2(0.5f)))
            throw new InvalidOperationException($"{SceneObject.Name} has both a \"place\" and anchors. Remove the anchors.");
        // An ordinary local position is allowed, too. It is added to the anchored position.
        if (base.LocalPosition is { } at && (at.X != 0 || at.Y != 0))
        {
            _anchoredPosition += new Vector2(at.X, at.Y);
            base.LocalPosition = new Vector3(0, 0, at.Z);
        }

        var margin = _margin is null ? default : Theme.BuiltIn.Insets(_margin);
        SetAnchors(0, _width, margin.Left, margin.Right);
        SetAnchors(1, _height, margin.Bottom, margin.Top);
    }

    /// <summary>Converts the description of one axis into anchors.</summary>
    private void SetAnchors(int axis, Length? length, float before, float after)
    {
        if (_place is not { } place)
        {
            if (length is { IsShare: true })
                throw new InvalidOperationException($"The size of {SceneObject.Name} is a share of its parent's, so it needs a \"place\".");
            _sizeDelta[axis] = length?.Value ?? _sizeDelta[axis];
            return;
        }

        // An element that spans the parent but has its own size is centred.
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

        // An element that is as large as its content grows away from the edge to which it is attached.
        if (length is null)
            _pivot[axis] = at;
        _sizeDelta[axis] = length?.Value ?? _sizeDelta[axis];
        _anchoredPosition[axis] += (_pivot[axis] - at) * _sizeDelta[axis] + before * (1 - at) - after * at;
    }

    /// <summary>Stretches the element between two anchors, with a margin on each side.</summary>
    public void Stretch(Vector2 anchorMin, Vector2 anchorMax, Insets margin = default)
    {
        AnchorMin = anchorMin;
        AnchorMax = anchorMax;
        SizeDelta = -margin.Size;
        AnchoredPosition = new Vector2(margin.Left, margin.Bottom) - _pivot * margin.Size;
    }

    /// <summary>Covers the parent except for a margin.</summary>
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

    /// <summary>Converts a point of the screen to local space, on the plane of this rectangle.</summary>
    /// <param name="camera">The camera that draws a canvas in the scene; null for a screen canvas.</param>
    public Vector2 ToLocal(Vector2 screenPoint, Camera? camera = null)
    {
        var point = new Vector3(screenPoint, 0);
        if (camera is not null)
        {
            var (origin, direction) = camera.RayThrough(screenPoint);
            var facing = Vector3.Dot(direction, Forward);
            // Seen from the side, the plane is only a line. Then the start of the ray is used.
            point = origin + direction * (MathF.Abs(facing) < 1e-6f ? 0 : Vector3.Dot(Position - origin, Forward) / facing);
        }

        var local = PointToLocal(point);
        return new Vector2(local.X, local.Y);
    }

    /// <summary>
    /// Call it after the preferred size of the content has changed. The layouts that depend on it are then repeated.
    /// </summary>
    internal void PreferredSizeChanged()
    {
        if (Canvases is not { Layout.IsRunning: false } canvases)
            return;
        var top = Group is not null || FitsSomewhere ? this : null;
        for (var at = this; !at.IsPlaced && at.ParentRect is { Group: not null } group; at = group)
            top = group;
        if (top is not null)
            canvases.Layout.Add(top);
    }

    /// <summary>Call it after something drawn here has changed.</summary>
    internal void Redraw() => DrawnBy?.Outdate();

    internal override void TreeChanged()
    {
        _knowsParts = false;
        Redraw();
        // A canvas that was added, removed or reordered here also changes the list above.
        ParentRect?.Redraw();
        PreferredSizeChanged();
    }

    /// <summary>
    /// Sets the position and size that a layout has chosen, on one axis, from the upper left corner of the parent.
    /// </summary>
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

    /// <summary>Remembers the size for which the layout of the content was made.</summary>
    internal void NoteLayout() => (_laidOutSize, _laidOutRoom) = (Size, Room);

    protected internal override void MarkMoved()
    {
        // If a canvas in the scene moves as a whole, its content stays the same.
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

    private protected override void ComputeWorldPose()
    {
        var canvases = Canvases;
        canvases?.Layout.Run();
        if (!IsStale)
            return;
        var parent = SceneObject?.Parent?.Transform;
        var holder = parent as UiRect;
        if (canvases is not null && holder is null && SceneObject!.Get<Canvas>() is { Mode: CanvasMode.Screen })
        {
            // The root of a screen canvas covers the screen, whatever its anchors are.
            _size = canvases.ScreenSize / canvases.Scale;
            _local = new Vector3(_pivot * canvases.ScreenSize, 0);
            ComputeWorldPose(null, _local, new Vector3(canvases.Scale));
        }
        else
        {
            var room = holder?.Rect ?? default;
            _size = room.Size * (_anchorMax - _anchorMin) + _sizeDelta;
            var anchor = room.Position + room.Size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot);
            _local = new Vector3(anchor + _anchoredPosition, base.LocalPosition.Z);
            parent?.Refresh();
            ComputeWorldPose(parent, _local, LocalScale);
        }

        if (canvases is { Layout.IsRunning: false } && (_size != _laidOutSize || Room != _laidOutRoom) && (Group is not null || FitsSomewhere))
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
        // Pending layouts are completed first, because they must not undo this change afterwards.
        Refresh();
        if (field == value)
            return;
        field = value;
        MarkMoved();
        Redraw();
        if (resizes)
            _ownSize = null;
        // In a layout group, the group decides about positions.
        if (resizes || ParentRect?.Group is not null)
            PreferredSizeChanged();
    }
}
