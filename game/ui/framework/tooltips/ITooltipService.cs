namespace Vortane.Core.UI;

/// <summary>Explains something beside it, until the player presses anywhere.</summary>
public interface ITooltipService
{
    void Show(ITooltipData data, ITooltipTarget target);
}
