namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Marks a card that the player has not seen yet, and has it remembered once it came into view.</summary>
public abstract class UIOfferCardNotifierController : UINotifierTickableController
{
    /// <summary>Through which the card is seen.</summary>
    public ScrollView? ScrollRect { get; set; }

    /// <summary>None before the card shows anything.</summary>
    protected abstract string? OfferId { get; }

    protected abstract bool IsViewed(string offerId);

    protected abstract void SetViewed(string offerId);

    protected override void Tick()
    {
        if (OfferId is not { } offerId)
            return;
        // The badge stays for the moment in which the player sees it.
        var wasViewed = IsViewed(offerId);
        if (ScrollRect is not null && ScrollRect.ViewportContainsRectCorners((UiRect)Transform))
            SetViewed(offerId);
        if (wasViewed)
            NotifierView.Hide();
        else
            NotifierView.Show();
    }
}
