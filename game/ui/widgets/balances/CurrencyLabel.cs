namespace Vortane.Core.UI;

/// <summary>A price in one currency. As long as it is shown, its buttons know what a press costs.</summary>
public abstract class CurrencyLabel : SceneComponent
{
    [Authored] private Image _currencyIcon = null!;
    [Authored] private Text _priceText = null!;

    /// <summary>Only set for a label that is beside its buttons, not on one.</summary>
    [Authored] private Button[] _buttons = [];

    private CurrencyService _currencyService = null!;
    private string? _currencyId;

    /// <summary>The buttons that cost this price.</summary>
    public IReadOnlyList<Button> Buttons => _buttons.Length == 0 && GetAbove<Button>(inactive: true) is { } own ? [own] : _buttons;

    [Inject]
    public void Constructor(CurrencyService currencyService) => _currencyService = currencyService;

    /// <summary>The text beside the currency's picture.</summary>
    protected abstract string Describe(CurrencyModel currency);

    protected void Show(string currencyId)
    {
        if (_currencyId != currencyId)
            SetCostOfButtons(null);
        _currencyId = currencyId;
        if (IsWorking)
            SetCostOfButtons(currencyId);
        Show();
    }

    protected override void WhenEnabled() => SetCostOfButtons(_currencyId);

    protected override void WhenDisabled() => SetCostOfButtons(null);

    protected override void WhenStarted() => _currencyService.Changed += ShowChange;

    protected override void WhenDestroyed() => _currencyService.Changed -= ShowChange;

    private void ShowChange(string id, long balance)
    {
        if (id == _currencyId)
            Show();
    }

    private void Show()
    {
        var currency = _currencyService.Get(_currencyId!);
        _currencyIcon.Sprite = currency.Config.GetSmallIcon();
        _priceText.Content = Describe(currency);
    }

    private void SetCostOfButtons(string? cost)
    {
        foreach (var button in Buttons)
        {
            // Another price may have been set meanwhile.
            if (cost is not null || button.Cost == _currencyId)
                button.Cost = cost;
        }
    }
}
