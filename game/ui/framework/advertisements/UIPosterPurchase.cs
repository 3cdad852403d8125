namespace Vortane.Core.UI.Screens;

/// <summary>
/// Lets the player get something for watching an advertisement. All presses are blocked while it is shown. If none
/// could be shown, the player may try again.
/// </summary>
public sealed class UIPosterPurchase : SceneComponent
{
    [Authored] private UIDialogWindow _dialogWindow = null!;

    /// <summary>Blocks all presses meanwhile.</summary>
    [Authored] private SceneObject _uiBlocker = null!;

    /// <param name="onGranted">Not called if the screen was closed meanwhile.</param>
    public void Begin(Func<Task<PurchaseResult>> purchase, Action<IReadOnlyList<EntityQuantity<IRewardable>>> onGranted)
    {
        PurchaseAsync().Forget();

        async Task PurchaseAsync()
        {
            var result = await _uiBlocker.BlockDuring(purchase);
            if (!this.Exists())
                return;
            if (result.Success)
                onGranted(result.Rewards);
            else
                _dialogWindow.AdError(() => Begin(purchase, onGranted)).Show();
        }
    }
}
