namespace Vortane.Core.UI.Battle.RevivePanel.GoldOffer;

/// <summary>The offer of one card in the shop of the revive panel.</summary>
public sealed class ReviveGoldOfferCardSettings
{
    [Authored("card")] public UIGoldOfferCard Card = null!;
    [Authored("cardDescription")] public LocalText CardDescription = null!;
    [Authored("term")] public Term Term;
    [Authored("offerConfig")] public GoldOfferConfig OfferConfig = null!;
}
