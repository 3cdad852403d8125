namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Marks a card that the player has not seen yet, and remembers when it has come into view.</summary>
public abstract class UIOfferCardNotifierController : UINotifierTickableController
{
    /// <summary>The list in which the card is visible.</summary>
    public ScrollView? ScrollRect { get; set; }

    /// <summary>None before the card has data.</summary>
    protected abstract string? OfferId { get; }

    protected abstract bool IsViewed(string offerId);

    protected abstract void SetViewed(string offerId);

    protected override void Tick()
    {
        if (OfferId is not { } offerId)
            return;
        // Read before it is set, so that the badge is still shown when the player first sees the card.
        var wasViewed = IsViewed(offerId);
        if (ScrollRect is not null && ScrollRect.ViewportContainsRectCorners((UiRect)Transform))
            SetViewed(offerId);
        if (wasViewed)
            NotifierView.Hide();
        else
            NotifierView.Show();
    }
}
