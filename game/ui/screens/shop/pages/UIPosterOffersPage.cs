/*
 * Runs the purchase of an offer while a blocker takes the presses, then reacts to the result. A
 * failure opens a dialog whose confirm button starts the same purchase again.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>A page whose offers are paid by looking at a poster.</summary>
public abstract class UIPosterOffersPage<TOffer, TCard, TData> : UIOffersPage<TOffer, TCard, TData>
    where TOffer : class, IOfferModel
    where TCard : UISimpleOfferCard<TData>
{
    [Authored] private UIDialogWindow _dialogWindow = null!;

    /// <summary>Takes every press while a poster hangs.</summary>
    [Authored] private SceneObject _uiBlocker = null!;

    protected abstract Task<PurchaseResult> PurchaseOfferAsync(string offerId);

    protected override void PurchaseOffer(string offerId) => PurchaseAsync(offerId).Forget();

    private async Task PurchaseAsync(string offerId)
    {
        var result = await _uiBlocker.BlockDuring(() => PurchaseOfferAsync(offerId));
        // The page can be destroyed during the wait, and its dialog and cards must not be used
        // after that.
        if (!this.Exists())
            return;
        if (!result.Success)
        {
            _dialogWindow.AdError(() => PurchaseOffer(offerId)).Show();
            return;
        }

        UpdateCard(offerId);
        ShowRewards(result.Rewards);
    }
}
