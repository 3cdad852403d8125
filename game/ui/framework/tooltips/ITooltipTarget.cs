namespace Vortane.Core.UI;

/// <summary>What a tooltip points at.</summary>
public interface ITooltipTarget
{
    UiRect TargetRect { get; }

    /// <summary>Used if the pivot is inside the target.</summary>
    TooltipSideType Side { get; }

    /// <summary>The arrow's position on the frame's edge: 0 at its left or lower end, 1 at the other.</summary>
    float FramePivot { get; }

    /// <summary>The point of the target that the arrow touches, 0 to 1 from the lower left.</summary>
    Vector2 TargetPivot { get; }
}
