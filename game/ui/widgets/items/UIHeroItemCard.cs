/*
 * Draws a hero's card from its data and reports presses with the card as the argument. Each layout
 * update derives the visible parts from the data alone, so a card that gets another hero keeps no
 * state from the last one in its switches.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

public sealed class UIHeroItemCard : UIHeroCard<HeroItemCardData>
{
    [Authored, Fill(From.Own)] private Button _button = null!;
    [Authored] private SceneObject _selectedLayout = null!;
    [Authored] private SceneObject _notAvailableLayout = null!;
    [Authored] private SceneObject _highlightedLayout = null!;
    [Authored] private Slider _priceCurrencySlider = null!;
    [Authored] private Image _priceCurrencyIcon = null!;
    [Authored] private Text _priceCurrencyText = null!;
    [Authored] private Text _notAvailableText = null!;

    public event Action<UIHeroItemCard>? Clicked;

    protected override void UpdateLayout()
    {
        base.UpdateLayout();
        _selectedLayout.Active = Data.IsSelected;
        _notAvailableLayout.Active = !Data.IsAvailable;
        _notAvailableText.SceneObject.Active = Data.Hero.Config.Config is null;
        // Selection wins: a card that is both selected and highlighted shows only the selected
        // layout.
        _highlightedLayout.Active = Data is { IsHighlighted: true, IsSelected: false };
        // Without a currency the price isn't refreshed, so the slider has to be off then.
        _priceCurrencySlider.SceneObject.Active = !Data.IsAvailable && Data.PriceCurrency is not null;
        if (Data.PriceCurrency is { } currency)
            ShowPrice(currency, Data.Hero.Config.Price.Count);
    }

    protected override void WhenStarted() => _button.Clicked.Add(() => Clicked?.Invoke(this));

    private void ShowPrice(CurrencyModel currency, long price)
    {
        _priceCurrencyIcon.Sprite = currency.Config.GetSmallIcon();
        // A price of zero counts as paid, which also avoids dividing by it. The cast keeps the
        // fraction: 30 of 120 gives 0.25.
        _priceCurrencySlider.Value = price > 0 ? (float)currency.Count / price : _priceCurrencySlider.Max;
        _priceCurrencyText.Content = $"{currency.Count}/{price}";
    }
}
