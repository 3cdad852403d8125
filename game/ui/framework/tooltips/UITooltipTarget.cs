namespace Vortane.Core.UI;

/// <inheritdoc/>
public sealed class UITooltipTarget : SceneComponent, ITooltipTarget
{
    [Authored] private Vector2 _pivot = new(0.5f, 0);
    [Authored] private float _framePivot = 0.5f;
    [Authored] private TooltipSideType _side = TooltipSideType.Bottom;
    [Authored, Fill(From.Own)] private UiRect _rect = null!;

    public UiRect TargetRect => _rect;
    public TooltipSideType Side => _side;
    public float FramePivot => _framePivot;
    public Vector2 TargetPivot => _pivot;

    /// <summary>Not used on an edge of the target, because the edge itself decides about the side.</summary>
    public bool IsSideUsed => _pivot is { X: > 0 and < 1, Y: > 0 and < 1 };
}
