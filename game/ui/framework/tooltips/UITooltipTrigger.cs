/*
 * Passes a click on to the tooltip service, with the data and target found on its own object. If
 * either is missing, the click does nothing. The service must be injected before the first click.
 */
namespace Vortane.Core.UI;

/// <summary>Explains its object when that is pressed.</summary>
public sealed class UITooltipTrigger : SceneComponent, IClick
{
    [Authored, Fill(From.Own)] private ITooltipData? _tooltipData;
    [Authored, Fill(From.Own)] private ITooltipTarget? _tooltipTarget;

    private ITooltipService _tooltipService = null!;

    [Inject]
    public void ComponentConstructor(ITooltipService tooltipService) => _tooltipService = tooltipService;

    public void Click(PointerEvent? pointer)
    {
        if (_tooltipData is not null && _tooltipTarget is not null)
            _tooltipService.Show(_tooltipData, _tooltipTarget);
    }
}
