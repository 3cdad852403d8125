namespace Vortane.Core.UI;

/// <summary>Shows the player's energy and the amount up to which it is restored. Gifts may raise it above that.</summary>
public sealed class UIEnergyWidget : UICurrencyWidget
{
    private EnergyModel EnergyModel { get; set; } = null!;

    [Inject]
    public void Construct(CurrencyService currencyService, EnergyModel energyModel)
    {
        Construct(currencyService);
        EnergyModel = energyModel;
    }

    protected override string TextFor(long balance) => $"{base.TextFor(balance)}/{EnergyModel.Config.RestoreCap}";
}
