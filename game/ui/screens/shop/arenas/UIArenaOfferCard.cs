/*
 * Draws one arena offer: background, arena number, benefit, products and whether it is sold out.
 * UpdateLayout sets both the purchased and the unpurchased parts each time, so new data can switch
 * a card either way.
 */
using System.Globalization;

namespace Vortane.Core.UI.Screens.Shop;

public sealed class UIArenaOfferCard : UISimpleOfferCard<ArenaOfferCardData>
{
    [Authored, Fill(From.Own)] private Image _background = null!;
    [Authored] private UIViewMediator _benefit = null!;
    [Authored] private LocalText _nameParams = null!;
    [Authored] private SceneObject _justOnce = null!;
    [Authored] private SceneObject _soldOut = null!;
    [Authored] private UIGenericCard[] _productCards = [];
    [Authored] private SceneObject _disabledLayout = null!;
    [Authored] private UIArenaOfferCardNotifierController _notifierController = null!;
    [Authored] private ArenaOfferBackgroundTypeMap _backgrounds = null!;

    /// <summary>Used in turn, so that neighbours differ.</summary>
    public enum CardType : byte
    {
        /// <summary>
        /// UIArenaSetsPage steps through these values by adding one modulo their count, so they
        /// have to run from 0 without gaps.
        /// </summary>
        Red = 0,
        Yellow = 1,
        Green = 2,
    }

    public UIArenaOfferCardNotifierController NotifierController => _notifierController;

    protected override void UpdateLayout()
    {
        // A type without a sprite keeps the background that the image already has.
        if (_backgrounds.TryGetValue(Data.Type, out var background) && background is not null)
            _background.Sprite = background;
        Button.Interactable = !Data.IsPurchased;
        // The index counts from 0 but the player's number from 1, so index 0 is shown as 1.
        _nameParams.Set("INDEX", (Data.ArenaIndex + 1).ToString(CultureInfo.InvariantCulture));
        _justOnce.Active = !Data.IsPurchased;
        _soldOut.Active = Data.IsPurchased;
        _benefit.ShowFlag(Data.IsPurchased ? default : Data.Benefit);
        _productCards.ShowProducts(Data.ProductsData);
        _disabledLayout.Active = Data.IsPurchased;
    }
}
