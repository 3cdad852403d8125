namespace Vortane.Core.Features.Pointing;

/// <summary>Moves every pointer to its target, or as near as possible: inside its own rectangle, and beside the panels.</summary>
public sealed class UIPointerViewport : SceneComponent
{
    /// <summary>How quickly pointers make room for panels, and turn at the edge of the screen, per second.</summary>
    private const float Pace = 15;

    [Authored, Fill(From.Own)] private CameraProvider _cameraProvider = null!;

    /// <summary>The point of the screen that pointers are arranged around.</summary>
    [Authored] private Vector2 _centerPivot = new(0.5f);

    /// <summary>Panels that pointers never cover, unless they are hidden.</summary>
    [Authored] private UiRect[] _panels = [];

    /// <summary>
    /// The distance that a pointer's frame keeps from these panels: its own radius and some room. The frame is between
    /// the pointer's tip and the centre.
    /// </summary>
    [Authored] private float _frameRadius = 66;

    /// <summary>From the tip to the centre of the frame.</summary>
    [Authored] private float _frameDistance = 60;

    private readonly Dictionary<IUIPointer, Guide> _pointers = [];

    /// <summary>The areas of the panels.</summary>
    private readonly List<Rect> _covered = [];

    private UIPointerViewportData _pointerViewportData;

    public Camera? Camera => _cameraProvider.Camera;

    public void AddPointer(IUIPointer pointer, Transform target) => AddNewPointer(pointer, new TransformPositionProvider(target));

    public void AddPointer(IUIPointer pointer, Vector3 target) => AddNewPointer(pointer, new Vector3PositionProvider(target));

    public void AddPointer(IUIPointer pointer, IPointerPositionProvider positionProvider)
    {
        pointer.SetParent(Transform);
        _pointers[pointer] = new Guide(positionProvider);
    }

    public void RemovePointer(IUIPointer pointer)
    {
        if (_pointers.Remove(pointer))
            pointer.SetParent(null);
    }

    public void UpdatePointers()
    {
        foreach (var (pointer, guide) in _pointers)
            UpdatePointer(pointer, guide.Target);
    }

    public void UpdatePointer(IUIPointer pointer, IPointerPositionProvider positionProvider)
    {
        if (Camera is not { } camera || !_pointers.TryGetValue(pointer, out var guide))
            return;
        var target = camera.ToScreen(positionProvider.Position);
        var isInside = target.Z >= 0 && IsFree(new Vector2(target.X, target.Y));
        // While it fades out, a pointer stays at the edge or at its target. It would flash up at the other place.
        guide.IsAtTarget = isInside && (guide.IsAtTarget || pointer is not UIPointerBase { IsFadingOut: true });
        var isSeen = pointer is UIPointerBase { IsSeen: true };
        var pace = guide.WasSeen ? Math.Min(Pace * World.Clock.Delta, 1) : 1;
        var edge = CalculatePointerPosition(target, isInsideViewport: false);
        guide.Aside += (KeepOffPanels(edge) - edge - guide.Aside) * pace;
        guide.EdgePart += ((guide.IsAtTarget ? 0 : 1) - guide.EdgePart) * pace;
        guide.WasSeen = isSeen || !guide.IsAtTarget;
        var onScreen = Vector2.Clamp(CalculatePointerPosition(target, isInsideViewport: true), Vector2.Zero, World.Canvases.ScreenSize);
        var position = Vector2.Lerp(onScreen, edge + guide.Aside, guide.EdgePart);
        guide.Rotation = Quaternion.Slerp(guide.Rotation, CalculatePointerRotation(position, guide.IsAtTarget), pace);
        pointer.SetPositionAndRotation(position, guide.Rotation);
        pointer.SetInsideViewport(isInside);
    }

    /// <param name="targetScreenPosition">With its depth; a target behind the camera has a mirrored position.</param>
    public Vector2 CalculatePointerPosition(Vector3 targetScreenPosition, bool isInsideViewport)
    {
        var position = new Vector2(targetScreenPosition.X, targetScreenPosition.Y);
        if (targetScreenPosition.Z < 0)
            position = World.Canvases.ScreenSize - position;
        if (isInsideViewport)
            return position;
        var rect = _pointerViewportData.Rect;
        return Vector2.Clamp(position, rect.Position, new Vector2(rect.Right, rect.Top));
    }

    /// <summary>The pointer's up axis points to the centre.</summary>
    public Quaternion CalculatePointerRotation(Vector2 pointerPosition, bool isInsideViewport)
    {
        if (isInsideViewport)
            return Quaternion.Identity;
        var angle = Angles.Signed(Vector2.UnitY, _pointerViewportData.Pivot - pointerPosition);
        return Quaternion.CreateFromAxisAngle(Vector3.UnitZ, angle * MathF.PI / 180);
    }

    /// <summary>Targets have moved on while the interface was hidden, for example because the player's hero was down.</summary>
    protected override void WhenEnabled()
    {
        foreach (var (pointer, guide) in _pointers)
        {
            guide.WasSeen = false;
            (pointer as UIPointerBase)?.Hide();
        }
    }

    protected override void WhenStarted() => UpdateViewport();

    protected override void LateFrame()
    {
        if (_pointers.Count == 0)
            return;
        UpdateViewport();
        UpdatePointers();
    }

    private Vector2 KeepOffPanels(Vector2 position)
    {
        var pivot = _pointerViewportData.Pivot;
        var toFrame = (pivot - position).Normalized() * _frameDistance * World.Canvases.Scale;
        var radius = new Vector2(_frameRadius * World.Canvases.Scale);
        // Moved off one panel, it may cover another one.
        for (var i = 0; i < 2 * _covered.Count; i++)
        {
            var panel = _covered[i % _covered.Count];
            position = KeepOff(panel, position, pivot);
            position = KeepOff(Rect.Between(panel.Position - radius, panel.Position + panel.Size + radius), position + toFrame, pivot) - toFrame;
        }

        return position;
    }

    /// <summary>Moves a position on a panel to the panel's edge, on the line from the centre.</summary>
    private static Vector2 KeepOff(Rect panel, Vector2 position, Vector2 middle)
    {
        // A position on the screen's own edge counts as covered too.
        if (Vector2.Clamp(position, panel.Position, panel.Position + panel.Size) != position || panel.Contains(middle))
            return position;
        var (way, part) = (position - middle, 0f);
        for (var axis = 0; axis < 2; axis++)
        {
            var edge = way[axis] > 0 ? panel.Position[axis] : panel.Position[axis] + panel.Size[axis];
            if (way[axis] != 0)
                part = MathF.Max(part, (edge - middle[axis]) / way[axis]);
        }

        return middle + way * part;
    }

    private void AddNewPointer(IUIPointer pointer, IPointerPositionProvider positionProvider)
    {
        if (_pointers.ContainsKey(pointer))
            throw new ArgumentException($"Panel already contains pointer '{pointer}'");
        AddPointer(pointer, positionProvider);
    }

    /// <summary>Whether a target can be seen there. Pointers themselves keep farther from the edge.</summary>
    private bool IsFree(Vector2 point)
    {
        foreach (var panel in _covered)
        {
            if (panel.Contains(point))
                return false;
        }

        return Rect.Between(Vector2.Zero, World.Canvases.ScreenSize).Contains(point);
    }

    private void UpdateViewport()
    {
        _pointerViewportData.Update((UiRect)Transform, _centerPivot);
        _covered.Clear();
        foreach (var panel in _panels)
        {
            if (!panel.SceneObject.ActiveInScene || panel.SceneObject.Get<CanvasGroup>() is { Alpha: 0 })
                continue;
            var area = UIPointerViewportData.OnScreen(panel);
            if (area.Height > 0)
                _covered.Add(area);
        }
    }

    private sealed class Guide(IPointerPositionProvider target)
    {
        public IPointerPositionProvider Target { get; } = target;

        /// <summary>Whether the pointer is shown at its target, and not at the edge of the screen.</summary>
        public bool IsAtTarget { get; set; }

        /// <summary>How far the pointer stands aside for panels, in pixels. It changes gradually, because panels appear and disappear.</summary>
        public Vector2 Aside { get; set; }

        /// <summary>0 at the target and 1 at the edge of the screen. It changes gradually, like the rotation.</summary>
        public float EdgePart { get; set; }

        /// <summary>At the target, the frame is above the tip; at the edge of the screen, it is on the side of the centre.</summary>
        public Quaternion Rotation { get; set; } = Quaternion.Identity;

        /// <summary>Whether the player may have seen it in the last frame. If not, it goes to its new place at once.</summary>
        public bool WasSeen { get; set; }
    }
}
