namespace Vortane.Core.UI;

/// <summary>Shows an explanation beside an object, until the player presses anywhere.</summary>
public interface ITooltipService
{
    void Show(ITooltipData data, ITooltipTarget target);
}
