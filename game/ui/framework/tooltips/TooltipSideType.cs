namespace Vortane.Core.UI;

/// <summary>Where the frame is, relative to the point that its arrow touches.</summary>
public enum TooltipSideType
{
    None = 0,
    Left = 1,
    Right = 2,
    Top = 3,
    Bottom = 4,
}
