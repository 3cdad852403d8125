namespace Vortane.Core.UI.Tutorial;

/// <summary>An arrow that touches a control, with a short text at its other end.</summary>
public sealed class UIArrowTipTutorialWidget : UITutorialWidget
{
    /// <summary>The free space between the text and the screen's edges.</summary>
    private const float ScreenMargin = 32;

    private static readonly Vector2 Middle = new(0.5f);

    [Authored] private Text _text = null!;

    /// <summary>Moved to the point that the arrow touches.</summary>
    [Authored] private UiRect _arrowPositionPivot = null!;

    [Authored] private UiRect _arrowRotationPivot = null!;

    /// <summary>The far end, with the text.</summary>
    [Authored] private UiRect _arrowTail = null!;

    private Vector2 _arrowPivot;
    private float _wordsDistance;

    /// <summary>The control that it touches, or touched last.</summary>
    public UiRect? Target { get; private set; }

    /// <param name="arrowPivot">The point of the target, 0 to 1 from its lower left. The arrow comes from outside.</param>
    /// <param name="wordsDistance">
    /// The distance of the text from the target, in lengths of the arrow. More than 1 leaves the controls beside the
    /// target visible.
    /// </param>
    public void Show(UiRect target, string text, Vector2 arrowPivot, float wordsDistance = 1)
    {
        Show();
        _text.Content = text;
        _text.SceneObject.Active = text != "";
        (Target, _arrowPivot, _wordsDistance) = (target, arrowPivot, wordsDistance);
        _arrowRotationPivot.LocalRotation = Angles.FromEuler(new Vector3(0, 0, GetArrowAngle(arrowPivot)));
        _text.Rect.Pivot = GetTextPivot(arrowPivot);
        Place();
    }

    /// <summary>Lists may scroll and windows may change their size, so the arrow follows its target.</summary>
    protected override void LateFrame() => Place();

    private void Place()
    {
        if (!Target.Exists())
            return;
        _arrowPositionPivot.Position = GetPositionInRect(Target, _arrowPivot);
        _text.Rect.Position = Vector3.Lerp(_arrowPositionPivot.Position, _arrowTail.Position, _wordsDistance);
        KeepWordsBeside(_arrowPositionPivot.Position.X);
        KeepWordsOnScreen();
    }

    /// <summary>
    /// For an arrow at a corner, the text begins where the target ends, because there may be other controls above or
    /// below the target.
    /// </summary>
    private void KeepWordsBeside(float x)
    {
        if (_arrowPivot.X == Middle.X || _arrowPivot.Y == Middle.Y)
            return;
        var corners = _text.Rect.Corners;
        var shift = _arrowPivot.X < Middle.X ? MathF.Min(x - corners.UpperRight.X, 0) : MathF.Max(x - corners.LowerLeft.X, 0);
        _text.Rect.Position += new Vector3(shift, 0, 0);
    }

    private void KeepWordsOnScreen()
    {
        var margin = new Vector3(ScreenMargin * World.Canvases.Scale);
        var corners = _text.Rect.Corners;
        var toLow = Vector3.Max(margin - corners.LowerLeft, Vector3.Zero);
        var toHigh = Vector3.Min(new Vector3(World.Canvases.ScreenSize, 0) - margin - corners.UpperRight, Vector3.Zero);
        _text.Rect.Position += (toLow + toHigh) with { Z = 0 };
    }

    private static Vector3 GetPositionInRect(UiRect target, Vector2 pivot)
    {
        var corners = target.Corners;
        var share = Vector2.Clamp(pivot, Vector2.Zero, Vector2.One);
        return new Vector3(
            corners.LowerLeft.X + share.X * (corners.LowerRight.X - corners.LowerLeft.X),
            corners.LowerLeft.Y + share.Y * (corners.UpperLeft.Y - corners.LowerLeft.Y),
            0);
    }

    private static float GetArrowAngle(Vector2 pivot)
    {
        var way = pivot - Middle;
        return way.Length() > 0.00001f ? MathF.Atan2(way.Y, way.X) * 180 / MathF.PI : 0;
    }

    /// <summary>The text is on the side away from the target.</summary>
    private static Vector2 GetTextPivot(Vector2 pivot) => new(pivot.Y == Middle.Y ? 1 - pivot.X : Middle.X, 1 - pivot.Y);
}
