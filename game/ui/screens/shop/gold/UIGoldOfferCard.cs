namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Sells gems, in the shop and to players who want to continue a battle.</summary>
public sealed class UIGoldOfferCard : UICurrencyOfferCard<GoldOfferCardData>
{
    [Authored] private UIOfferFlag _flag = null!;
    [Authored] private SceneObject _disabledLayout = null!;

    protected override void UpdateLayout()
    {
        base.UpdateLayout();
        Button.Interactable = !IsExhausted;
        _disabledLayout.Active = IsExhausted;
        _flag.SceneObject.Active = Data.PurchaseBonusActive;
        _flag.SetData(CurrencyCount.Content);
    }
}
