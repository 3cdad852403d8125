namespace Vortane.Core.UI.Screens;

/// <summary>How something is had for a poster: nothing can be pressed while it hangs, and who saw none may try again.</summary>
public sealed class UIPosterPurchase : SceneComponent
{
    [Authored] private UIDialogWindow _dialogWindow = null!;

    /// <summary>Takes every press meanwhile.</summary>
    [Authored] private SceneObject _uiBlocker = null!;

    /// <param name="onGranted">Not called when the screen has gone meanwhile.</param>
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
