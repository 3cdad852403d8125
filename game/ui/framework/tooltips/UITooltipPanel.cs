/*
 * Lays out one tooltip in screen space. Init fills the texts, then measures them, places the
 * panel's origin on the target's pivot point and sets the frame beside it, and last corrects the
 * frame against the restricting rectangle. The order matters, because the correction reads the
 * corners that the placement has produced. The panel keeps no reference to its target, so it does
 * not follow one that moves; Init has to run again.
 */
namespace Vortane.Core.UI;

/// <summary>
/// A frame with a title and a few words, whose arrow touches its target. Where the frame would leave the screen, it
/// moves along the target or changes to its other side.
/// </summary>
public sealed class UITooltipPanel : SceneComponent
{
    [Authored] private Text _title = null!;
    [Authored] private Text _description = null!;

    /// <summary>Placed at the point that the arrow touches.</summary>
    [Authored, Fill(From.Own)] private UiRect _rect = null!;

    [Authored] private UiRect _frameRect = null!;

    /// <summary>The part that has to be completely visible.</summary>
    [Authored] private UiRect _innerFrameRect = null!;

    [Authored] private UiRect _arrowRect = null!;
    [Authored] private UiRect _descriptionBackground = null!;
    [Authored] private Shadow _arrowShadow = null!;

    /// <summary>For an arrow that points down.</summary>
    [Authored] private Vector2 _arrowDefaultShadowOffset;

    private UiRect _restrictRect = null!;

    public void Init(ITooltipData data, ITooltipTarget target, UiRect restrictRect)
    {
        _restrictRect = restrictRect;
        Fill(_title, data.Title);
        Fill(_description, data.Description);
        // Without a description its background would remain as an empty box, so both are switched
        // together.
        _descriptionBackground.SceneObject.Active = _description.SceneObject.Active;
        RecalculateLayout(target);
    }

    /// <summary>
    /// Empty content hides the text object and leaves its old content in place, so the active state
    /// tells whether the text counts.
    /// </summary>
    private static void Fill(Text text, string content)
    {
        text.SceneObject.Active = !string.IsNullOrEmpty(content);
        if (text.SceneObject.Active)
            text.Content = content;
    }

    private void RecalculateLayout(ITooltipTarget target)
    {
        // Sizes read below depend on the new texts and on which of them are active, so the layout
        // is rebuilt first.
        _rect.Rebuild();
        var titleWidth = _title.SceneObject.Active ? _title.Rect.Size.X : 0;
        _descriptionBackground.AnchoredPosition = _description.Rect.AnchoredPosition;
        // A title wider than the description widens the background too; a hidden title counts as
        // 0.
        _descriptionBackground.SetSize(new Vector2(MathF.Max(titleWidth, _description.Rect.Size.X), _description.Rect.Size.Y));
        CalculatePosition(target.TargetRect, target.TargetPivot, target.Side, target.FramePivot);
        ClampPositionByRestrictedRect(target);
    }

    private void CalculatePosition(UiRect targetRect, Vector2 targetPivot, TooltipSideType side, float framePivot)
    {
        var corners = targetRect.Corners;
        // A pivot outside 0 to 1 is moved to the edge, so the arrow still touches the target.
        var share = Vector2.Clamp(targetPivot, Vector2.Zero, Vector2.One);
        var (from, to) = (corners.LowerLeft, corners.UpperRight);
        _rect.Position = new Vector3(from.X + share.X * (to.X - from.X), from.Y + share.Y * (to.Y - from.Y), 0);

        (side, var angle) = (targetPivot.X, targetPivot.Y, side) switch
        {
            ( <= 0, _, _) => (TooltipSideType.Left, 90f),
            ( >= 1, _, _) => (TooltipSideType.Right, -90),
            (_, <= 0, _) => (TooltipSideType.Bottom, 180),
            (_, >= 1, _) => (TooltipSideType.Top, 0),
            (_, _, TooltipSideType.Left) => (side, 90),
            (_, _, TooltipSideType.Right) => (side, -90),
            (_, _, TooltipSideType.Bottom) => (side, 180),
            _ => (side, 0),
        };
        // At 0 degrees the arrow points down, for a frame above. The edges decide before the
        // authored side, and X before Y: pivot (0, 0) gives Left and 90 degrees, which points the
        // arrow right.
        _arrowRect.LocalRotation = Angles.FromEuler(new Vector3(0, 0, angle));
        var shadow = _arrowDefaultShadowOffset;
        // A default offset of (2, -4) becomes (-4, 2) at the left and (4, 2) at the right.
        _arrowShadow.Offset = side switch
        {
            TooltipSideType.Left => new Vector2(shadow.Y, shadow.X),
            TooltipSideType.Right => new Vector2(-shadow.Y, shadow.X),
            TooltipSideType.Bottom => Vector2.Zero,
            _ => shadow,
        };
        _frameRect.AnchoredPosition = FrameOffset(side, framePivot);
    }

    private Vector2 FrameOffset(TooltipSideType side, float framePivot)
    {
        var (frame, arrow) = (_innerFrameRect.Size, _arrowRect.Size);
        // Half the arrow's width is kept inside the frame's ends. With a frame 200 wide and an
        // arrow 20 wide, pivot 0 gives 90, 0.5 gives 0 and 1 gives -90: the frame moves right to
        // bring the arrow to its left end.
        var along = Vector2.Lerp(new Vector2(arrow.X) - frame, frame - new Vector2(arrow.X), Math.Clamp(1 - framePivot, 0, 1)) / 2;
        return side switch
        {
            TooltipSideType.Top => new Vector2(along.X, arrow.Y + frame.Y / 2),
            TooltipSideType.Bottom => new Vector2(along.X, -arrow.Y - frame.Y / 2),
            TooltipSideType.Right => new Vector2(arrow.Y + frame.X / 2, along.Y),
            TooltipSideType.Left => new Vector2(-arrow.Y - frame.X / 2, along.Y),
            _ => Vector2.Zero,
        };
    }

    private void ClampPositionByRestrictedRect(ITooltipTarget target)
    {
        var (area, aim, frame) = (_restrictRect.Rect, AreaOf(target.TargetRect), AreaOf(_innerFrameRect));
        var (pivot, shift) = (target.TargetPivot, Vector2.Zero);
        for (var axis = 0; axis < 2; axis++)
        {
            var (low, high) = (frame.Position[axis], frame.Position[axis] + frame.Size[axis]);
            var (areaLow, areaHigh) = (area.Position[axis], area.Position[axis] + area.Size[axis]);
            // Negative moves the frame left or down, positive right or up, 0 means that it fits. A
            // frame from 950 to 1050 in an area ending at 1000 needs -50.
            var needed = (high > areaHigh ? areaHigh - high : 0) + (areaLow > low ? areaLow - low : 0);
            // The frame lies wholly past the target here, so pushing it back would move it towards
            // or over the target. Mirroring the pivot, such as 1 to 0, puts it on the opposite
            // side instead.
            var isBeyond = needed < 0 && low > aim.Position[axis] + aim.Size[axis];
            var isBefore = needed > 0 && aim.Position[axis] > high;
            if (isBeyond || isBefore)
                pivot[axis] = 1 - pivot[axis];
            else
                shift[axis] = needed;
        }

        if (!pivot.Near(target.TargetPivot))
            CalculatePosition(target.TargetRect, pivot, target.Side, target.FramePivot);
        // Added last, because CalculatePosition overwrites the anchored position.
        _frameRect.AnchoredPosition += shift;
    }

    /// <summary>Converts a rectangle to the local space of the area that has to contain the frame.</summary>
    private Rect AreaOf(UiRect rect)
    {
        var corners = rect.Corners;
        var (from, to) = (_restrictRect.PointToLocal(corners.LowerLeft), _restrictRect.PointToLocal(corners.UpperRight));
        return Rect.Between(new Vector2(from.X, from.Y), new Vector2(to.X, to.Y));
    }
}
