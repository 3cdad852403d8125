/*
 * Turns a token's currency card into something that can be pressed: it hooks its button at the
 * start and raises an event that carries the card itself, so one listener can serve many cards.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

public sealed class UIEquipmentTokenCard : UICurrencyCard<EquipmentTokenCardData>
{
    [Authored, Fill(From.Own)] private UITooltipTarget _tooltipTarget = null!;
    [Authored, Fill(From.Own)] private Button _button = null!;

    public event Action<UIEquipmentTokenCard>? Clicked;

    public UITooltipTarget TooltipTarget => _tooltipTarget;

    protected override void WhenStarted() => _button.Clicked.Add(() => Clicked?.Invoke(this));
}
