namespace Vortane.Core.UI.Screens;

public static class UIDialogWindowExtensions
{
    /// <summary>Says that no advertisement was available. The caller shows the window.</summary>
    public static UIDialogWindow AdError(this UIDialogWindow dialog, Action onRetry) => dialog
        .SetTitle("Shop/Error/Advertising/Title")
        .SetDescription("Shop/Error/Advertising/Description")
        .SetCancelButton("Common/Cancel")
        .SetConfirmButton("Common/TryAgain")
        .OnConfirm(onRetry);
}
