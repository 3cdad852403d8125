namespace Engine;

/// <summary>
/// A flat list of everything that a canvas shows. To draw it, go through <see cref="Items"/> from first to last. The
/// list is only built again after a change on the canvas, which raises <see cref="Version"/>, so buffers filled from it
/// can be kept until then. Graphics add their items with the Add methods, in the local space of their rectangle.
/// </summary>
public sealed class CanvasDrawList
{
    private const int MostPasses = 3;
    private static readonly Rect Everywhere = new(-1e6f, -1e6f, 2e6f, 2e6f);

    private readonly List<Hit> _hits = [];
    private readonly List<Lift> _lifted = [];
    private DrawItem[] _items = new DrawItem[16];
    private DrawGlyph[] _glyphs = new DrawGlyph[16];
    private Renderer[] _things = [];
    private int _itemCount, _glyphCount, _thingCount;
    private bool _isOutdated = true;

    // Values from the canvas above.
    private Canvas _root;
    private float _alphaAbove = 1;
    private bool _catchesAbove = true;

    // The rectangle whose graphics are being added: its pivot, and the vectors for one unit to the right and one up.
    private Vector2 _origin, _right, _up;
    private bool _isUpright, _isSnapped;
    private Rect _clip;
    private float _alpha;
    private Shadow? _shadow;

    internal CanvasDrawList(Canvas canvas)
    {
        Canvas = canvas;
        _root = canvas;
    }

    public Canvas Canvas { get; }

    /// <summary>From the canvas to the world, for canvases in the scene.</summary>
    public Matrix4x4 ToWorld => Canvas.Transform.ToWorld;

    public ReadOnlySpan<DrawItem> Items => _items.AsSpan(0, _itemCount);

    public ReadOnlySpan<DrawGlyph> Glyphs => _glyphs.AsSpan(0, _glyphCount);

    public ReadOnlySpan<Renderer> Things => _things.AsSpan(0, _thingCount);

    public int Version { get; private set; }

    /// <summary>The canvases below that override the order.</summary>
    internal List<Lift> Lifted => _lifted;

    internal bool InScene => _root.Mode == CanvasMode.World;

    /// <summary>While it is set, movements don't mark the list as outdated.</summary>
    internal bool IsHeld { get; set; }

    internal void Outdate() => _isOutdated |= !IsHeld;

    internal void Clear()
    {
        foreach (var thing in Things)
        {
            // Another canvas may have taken it over by now.
            if (thing.DrawnBy == this)
                thing.DrawnBy = null;
        }

        Array.Clear(_things, 0, _thingCount);
        Array.Clear(_items, 0, _itemCount);
        _thingCount = 0;
        _itemCount = 0;
        _glyphCount = 0;
        _hits.Clear();
        _lifted.Clear();
        _isOutdated = true;
    }

    /// <summary>Builds the list again if it is outdated, and those of the canvases below that override the order.</summary>
    internal void Update(Canvas root, float alpha, bool catches)
    {
        if (_alphaAbove != alpha || _catchesAbove != catches || _root != root)
            Outdate();
        (_root, _alphaAbove, _catchesAbove) = (root, alpha, catches);
        // Reading a rectangle can complete a layout, which may move what has already been added.
        for (var pass = 0; _isOutdated && pass < MostPasses; pass++)
        {
            Clear();
            _isOutdated = false;
            Visit(Canvas.SceneObject, alpha, InScene ? Everywhere : new Rect(0, 0, ScreenSize.X, ScreenSize.Y), catches, isHeard: true);
            Version++;
        }

        foreach (var (list, alphaThere, catchesThere) in _lifted)
            list.Update(root, alphaThere, catchesThere);
    }

    /// <summary>The topmost graphic of this canvas that receives pointers at a point.</summary>
    internal Graphic? Find(Vector2 point)
    {
        if (!Canvas.IsCatching || !_root.IsCatching)
            return null;
        for (var i = _hits.Count - 1; i >= 0; i--)
        {
            var (graphic, clip) = _hits[i];
            if (clip.Contains(point) && graphic.IsWorking && graphic.Rect.Rect.Contains(graphic.Rect.ToLocal(point)))
                return graphic;
        }

        return null;
    }

    // ---- what graphics write

    /// <summary>Adds a rectangle that looks like a panel.</summary>
    /// <param name="tint">Multiplied with the look's own colours.</param>
    /// <param name="turn">The part to show, 0 to 1, clockwise from the top.</param>
    public void AddBox(Rect area, BoxLook look, Color tint, float turn = 1)
    {
        var radii = RadiiIn(area, look.Radii);
        if (look.ShadowColor.A > 0 && turn >= 1 && _shadow is null)
        {
            var moved = area with { X = area.X + look.ShadowOffset.X, Y = area.Y + look.ShadowOffset.Y };
            ref var shadow = ref AddArea(DrawKind.Box, moved, look.ShadowColor.WithAlpha(look.ShadowColor.A * tint.A), look.ShadowSize);
            shadow.Radii = radii;
        }

        ref var box = ref AddArea(DrawKind.Box, area, look.Fill * tint);
        box.ColorBelow = _shadow is null ? Faded((look.FillBelow ?? look.Fill) * tint) : box.Color;
        box.Radii = radii;
        box.Stroke = look.Stroke * UnitLength;
        box.StrokeColor = Faded(look.StrokeColor * tint);
        box.Turn = turn;
    }

    /// <summary>Adds a part of a texture, stretched to an area.</summary>
    /// <param name="source">The part of the texture, with 0 to 1 for its width and height, from the lower left corner.</param>
    /// <param name="radii">The radii of the corners.</param>
    public void AddPicture(Rect area, Texture texture, Rect source, Color color, float turn = 1, Vector4 radii = default)
    {
        // An invisible picture would still cost the graphics card all its pixels.
        if (color.A <= 0)
            return;
        ref var item = ref AddArea(DrawKind.Picture, area, color);
        item.Texture = texture;
        item.Source = source;
        item.Turn = turn;
        item.Radii = RadiiIn(area, radii);
    }

    /// <summary>Begins a group of letters, which <see cref="AddGlyph"/> adds.</summary>
    /// <param name="fatter">How much the letters are thickened on all sides.</param>
    public void BeginGlyphs(Face face, float size, float fatter = 0, float softness = 0)
    {
        ref var item = ref Append();
        item.Kind = DrawKind.Glyphs;
        item.Clip = _clip;
        item.Origin = _origin;
        item.Right = Vector2.Normalize(_right);
        item.Up = Vector2.Normalize(_up);
        item.Color = Faded(Color.White);
        item.Face = face;
        item.Size = size * UnitLength;
        item.Stroke = fatter * UnitLength;
        item.Softness = softness * UnitLength;
        item.First = _glyphCount;
    }

    public void AddGlyph(int character, Vector2 position, Color color)
    {
        if (_glyphCount == _glyphs.Length)
            Array.Resize(ref _glyphs, _glyphCount * 2);
        var at = ToCanvas(position + (_shadow?.Offset ?? default));
        // Letters are sharp if their baseline is between two rows of pixels.
        if (_isSnapped)
            at.Y = MathF.Round(at.Y);
        _glyphs[_glyphCount++] = new DrawGlyph(character, at, Faded(color));
        _items[_itemCount - 1].Count++;
    }

    /// <summary>Clips everything that follows to a part of the rectangle, until <see cref="EndCut"/>.</summary>
    public Rect BeginCut(Rect area)
    {
        var before = _clip;
        _clip = _clip.Intersect(Bounds(area));
        return before;
    }

    public void EndCut(Rect before) => _clip = before;

    // ---- the walk

    private Vector2 ScreenSize => Canvas.World.Canvases.ScreenSize;

    /// <summary>The size of a unit of the current rectangle, in pixels.</summary>
    private float UnitLength => _up.Length();

    /// <param name="catches">False if a group above lets pointers through.</param>
    /// <param name="isHeard">Whether the nearest canvas receives pointers.</param>
    private void Visit(SceneObject at, float alpha, Rect clip, bool catches, bool isHeard)
    {
        if (!at.Active || at.IsDoomed)
            return;
        var components = at.ComponentList;
        var rect = at.Transform as UiRect;
        Shadow? shadow = null;
        RectMask? mask = null;
        var (alphaAbove, catchesAbove) = (alpha, catches);
        for (var i = 1; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.IsOn || component.IsDoomed)
                continue;
            switch (component)
            {
                case CanvasGroup group:
                    alpha *= group.Alpha;
                    catches &= group.CatchesPointer;
                    break;
                case Canvas canvas when canvas != Canvas:
                    if (canvas.OverridesOrder && !InScene)
                    {
                        _lifted.Add(new Lift(canvas.Drawing, alphaAbove, catchesAbove));
                        return;
                    }

                    isHeard = canvas.IsCatching;
                    break;
                case Shadow own:
                    shadow = own;
                    break;
                case RectMask own:
                    mask = own;
                    break;
            }
        }

        if (rect is not null)
        {
            rect.DrawnBy = this;
            Enter(rect);
        }

        _clip = clip;
        _alpha = alpha;
        for (var i = 1; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.IsOn || component.IsDoomed)
                continue;
            if (component is Graphic graphic && rect is not null)
                Draw(graphic, shadow, catches && isHeard);
            else if (component is Renderer thing && !InScene)
                AddThing(thing);
        }

        if (mask is not null && rect is not null)
        {
            var area = rect.Rect;
            clip = clip.Intersect(Bounds(Rect.Between(
                new(area.Left + mask.Left, area.Bottom + mask.Bottom), new(area.Right - mask.Right, area.Top - mask.Top))));
        }

        var children = at.ChildList;
        for (var i = 0; i < children.Count; i++)
            Visit(children[i], alpha, clip, catches, isHeard);
    }

    private void Draw(Graphic graphic, Shadow? shadow, bool catches)
    {
        // A graphic with alpha 0 isn't drawn, but still receives pointers.
        if (catches && graphic.TakesPointer)
            _hits.Add(new Hit(graphic, _clip));
        if (_alpha <= 0)
            return;
        try
        {
            var seen = _clip.Intersect(Bounds(graphic.Reach));
            if (seen.Width <= 0 || seen.Height <= 0)
                return;
            _shadow = shadow;
            if (shadow is not null)
                graphic.Draw(this);
            _shadow = null;
            graphic.Draw(this);
        }
        catch (Exception failure)
        {
            // It would fail again in every frame.
            graphic.World.Log.Exception(failure, $"{graphic} can't be drawn and has been switched off");
            graphic.SwitchedOn = false;
        }
    }

    private void Enter(UiRect rect)
    {
        var position = rect.Position;
        var right = rect.SizeToWorld(Vector3.UnitX);
        var up = rect.SizeToWorld(Vector3.UnitY);
        if (InScene)
        {
            var canvas = Canvas.Transform;
            (position, right, up) = (canvas.PointToLocal(position), canvas.SizeToLocal(right), canvas.SizeToLocal(up));
        }

        _origin = new Vector2(position.X, position.Y);
        _right = new Vector2(right.X, right.Y);
        _up = new Vector2(up.X, up.Y);
        _isUpright = MathF.Abs(_right.Y) < 1e-5f && MathF.Abs(_up.X) < 1e-5f && _right.X > 0 && _up.Y > 0;
        // An element that is growing or shrinking would tremble if its edges jumped from pixel to pixel.
        _isSnapped = _isUpright && !InScene && MathF.Abs(_up.Y - Canvas.World.Canvases.Scale) < 1e-4f;
    }

    private Vector2 ToCanvas(Vector2 local) => _origin + local.X * _right + local.Y * _up;

    /// <summary>The upright rectangle around an area of the current rectangle.</summary>
    private Rect Bounds(Rect area)
    {
        var (a, b) = (ToCanvas(area.Position), ToCanvas(new(area.Right, area.Top)));
        if (_isUpright)
            return _isSnapped ? Rect.Between(Round(a), Round(b)) : Rect.Between(a, b);
        var (c, d) = (ToCanvas(new(area.Left, area.Top)), ToCanvas(new(area.Right, area.Bottom)));
        return Rect.Between(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }

    private ref DrawItem AddArea(DrawKind kind, Rect area, Color color, float softness = 0)
    {
        if (_shadow is not null)
            area = area with { X = area.X + _shadow.Offset.X, Y = area.Y + _shadow.Offset.Y };
        ref var item = ref Append();
        item.Kind = kind;
        item.Clip = _clip;
        item.Color = Faded(color);
        item.ColorBelow = item.Color;
        item.Softness = softness * UnitLength;
        item.Turn = 1;
        if (_isUpright)
        {
            var bounds = Bounds(area);
            item.Origin = bounds.Position;
            item.Right = new Vector2(bounds.Width, 0);
            item.Up = new Vector2(0, bounds.Height);
        }
        else
        {
            item.Origin = ToCanvas(area.Position);
            item.Right = _right * area.Width;
            item.Up = _up * area.Height;
        }

        return ref item;
    }

    private Vector4 RadiiIn(Rect area, Vector4 radii) => Vector4.Min(radii, new Vector4(MathF.Min(area.Width, area.Height) / 2)) * UnitLength;

    private void AddThing(Renderer thing)
    {
        if (_thingCount == _things.Length)
            Array.Resize(ref _things, Math.Max(8, _thingCount * 2));
        _things[_thingCount++] = thing;
        thing.DrawnBy = this;
        // Neighbours are drawn with a common depth buffer, so that the parts of a model hide each other.
        if (_itemCount > 0 && _items[_itemCount - 1] is { Kind: DrawKind.Things } last && last.Clip == _clip && last.Color.A == _alpha)
        {
            _items[_itemCount - 1].Count++;
            return;
        }

        ref var item = ref Append();
        item.Kind = DrawKind.Things;
        item.Clip = _clip;
        item.Color = Color.White.WithAlpha(_alpha);
        item.First = _thingCount - 1;
        item.Count = 1;
    }

    private ref DrawItem Append()
    {
        if (_itemCount == _items.Length)
            Array.Resize(ref _items, _itemCount * 2);
        ref var item = ref _items[_itemCount++];
        item = default;
        return ref item;
    }

    private Color Faded(Color color)
    {
        if (_shadow is not null)
            color = _shadow.Color.WithAlpha(_shadow.Color.A * color.A);
        return color.WithAlpha(color.A * _alpha);
    }

    private static Vector2 Round(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));

    /// <summary>A canvas that overrides the order, and the values from the groups above it.</summary>
    internal readonly record struct Lift(CanvasDrawList List, float Alpha, bool Catches);

    private readonly record struct Hit(Graphic Graphic, Rect Clip);
}
