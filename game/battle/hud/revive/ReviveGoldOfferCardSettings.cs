namespace Vortane.Core.UI.Battle.RevivePanel.GoldOffer;

/// <summary>Which offer stands on a card of the revive offer.</summary>
public sealed class ReviveGoldOfferCardSettings
{
    [Authored("card")] public UIGoldOfferCard Card = null!;
    [Authored("cardDescription")] public LocalText CardDescription = null!;
    [Authored("term")] public Term Term;
    [Authored("offerConfig")] public GoldOfferConfig OfferConfig = null!;
}
