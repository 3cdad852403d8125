namespace Vortane.Core.UI;

/// <summary>Shows how much the player has of a currency.</summary>
public class UICurrencyWidget : SceneComponent
{
    [Authored] private Image _icon = null!;
    [Authored] private Text _countText = null!;
    [Authored] private CurrencyConfig _currencyConfig = null!;

    private CurrencyService _currencyService = null!;

    [Inject]
    public void Construct(CurrencyService currencyService) => _currencyService = currencyService;

    protected virtual string TextFor(long balance) => balance.ToShortNotation();

    protected override void WhenStarted()
    {
        _icon.Sprite = _currencyConfig.GetSmallIcon();
        Show(_currencyService.Get(_currencyConfig.Id).Count);
        _currencyService.Changed += ShowChange;
    }

    protected override void WhenDestroyed() => _currencyService.Changed -= ShowChange;

    private void ShowChange(string id, long balance)
    {
        if (id == _currencyConfig.Id)
            Show(balance);
    }

    private void Show(long balance) => _countText.Content = TextFor(balance);
}
