namespace Vortane.Core.UI;

/// <summary>Shows the player's energy beside what it fills up to by itself. Gifts may lift it above that.</summary>
public sealed class UIEnergyWidget : SceneComponent
{
    [Authored] private Image _icon = null!;
    [Authored] private Text _countText = null!;
    [Authored] private CurrencyConfig _currencyConfig = null!;

    private CurrencyService CurrencyService { get; set; } = null!;
    private EnergyModel EnergyModel { get; set; } = null!;

    [Inject]
    public void Construct(CurrencyService currencyService, EnergyModel energyModel) => (CurrencyService, EnergyModel) = (currencyService, energyModel);

    protected override void WhenStarted()
    {
        _icon.Sprite = _currencyConfig.GetSmallIcon();
        Show(CurrencyService.Get(_currencyConfig.Id).Count);
        CurrencyService.Changed += ShowChange;
    }

    protected override void WhenDestroyed() => CurrencyService.Changed -= ShowChange;

    private void ShowChange(string id, long balance)
    {
        if (id == _currencyConfig.Id)
            Show(balance);
    }

    private void Show(long balance) => _countText.Content = $"{balance.ToShortNotation()}/{EnergyModel.Config.RestoreCap}";
}
