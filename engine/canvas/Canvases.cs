namespace Engine;

/// <summary>
/// All canvases of a world, and the size of the screen. The window draws <see cref="OnScreen"/> above everything that
/// cameras show, and <see cref="InScene"/> together with the objects of the scene.
/// </summary>
public sealed class Canvases
{
    /// <summary>The size of screen that interfaces are designed for. On others they are scaled to fit.</summary>
    public static readonly Vector2 DesignSize = new(1920, 1080);

    private readonly World _world;
    private readonly List<Canvas> _all = [];
    private CanvasDrawList[] _onScreen = new CanvasDrawList[8];
    private CanvasDrawList[] _inScene = new CanvasDrawList[8];
    private int _onScreenCount, _inSceneCount;
    private Vector2 _knownSize;
    private LabelCanvas? _labels;

    internal Canvases(World world)
    {
        _world = world;
        Layout = new Layout(world);
        _knownSize = ScreenSize;
    }

    /// <summary>In pixels.</summary>
    public Vector2 ScreenSize => new(_world.Device.Width, _world.Device.Height);

    /// <summary>The size of a unit of an interface, in pixels.</summary>
    public float Scale
    {
        get
        {
            var ratio = ScreenSize / DesignSize;
            return MathF.Max(MathF.Min(ratio.X, ratio.Y), 0.01f);
        }
    }

    /// <summary>
    /// The lists to draw on the screen, from the lowest to the topmost. They are up to date while the world draws.
    /// </summary>
    public ReadOnlySpan<CanvasDrawList> OnScreen => _onScreen.AsSpan(0, _onScreenCount);

    /// <summary>The lists to draw in the scene, in no particular order.</summary>
    public ReadOnlySpan<CanvasDrawList> InScene => _inScene.AsSpan(0, _inSceneCount);

    internal Layout Layout { get; }

    internal void Add(Canvas canvas)
    {
        _all.Add(canvas);
        canvas.Drawing.Outdate();
    }

    internal void Remove(Canvas canvas)
    {
        _all.Remove(canvas);
        canvas.Drawing.Clear();
    }

    /// <summary>Checks whether the size of the screen has changed. The new size applies from the next tick on.</summary>
    internal void FollowScreen()
    {
        if (_knownSize == ScreenSize)
            return;
        _knownSize = ScreenSize;
        foreach (var canvas in _all)
        {
            if (canvas.Mode == CanvasMode.Screen)
                canvas.Transform.MarkMoved();
        }
    }

    /// <summary>Updates and orders all lists. Unchanged ones cost nothing.</summary>
    internal void Prepare()
    {
        if (_labels is not null || _world.Labels.Count > 0)
            (_labels ??= new LabelCanvas(_world)).Show(_world.Labels);
        Layout.Run();
        // A reference to a canvas that is no longer drawn would keep its whole scene in memory.
        Array.Clear(_onScreen, 0, _onScreenCount);
        Array.Clear(_inScene, 0, _inSceneCount);
        _onScreenCount = 0;
        _inSceneCount = 0;
        for (var i = 0; i < _all.Count; i++)
        {
            var canvas = _all[i];
            if (!canvas.IsRoot)
                continue;
            canvas.Drawing.Update(canvas, 1, true);
            if (canvas.Mode == CanvasMode.World)
                Append(ref _inScene, ref _inSceneCount, canvas.Drawing);
            else
                Order(canvas.Drawing);
        }
    }

    /// <summary>The topmost graphic that receives pointers at a point of the screen.</summary>
    internal Graphic? Find(Vector2 point)
    {
        Prepare();
        for (var i = _onScreenCount - 1; i >= 0; i--)
        {
            if (_onScreen[i].Find(point) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>
    /// Inserts a list by its order, then those of the canvases below it that override the order. Canvases with equal
    /// numbers stay in the order of the tree.
    /// </summary>
    private void Order(CanvasDrawList list)
    {
        Append(ref _onScreen, ref _onScreenCount, list);
        var place = _onScreenCount - 1;
        for (; place > 0 && _onScreen[place - 1].Canvas.Order > list.Canvas.Order; place--)
            _onScreen[place] = _onScreen[place - 1];
        _onScreen[place] = list;
        foreach (var lifted in list.Lifted)
            Order(lifted.List);
    }

    private static void Append(ref CanvasDrawList[] lists, ref int count, CanvasDrawList list)
    {
        if (count == lists.Length)
            Array.Resize(ref lists, count * 2);
        lists[count++] = list;
    }
}
