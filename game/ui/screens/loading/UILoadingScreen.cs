/*
 * Switches a waiting screen between a text and a download bar, and opens an error dialog with a
 * retry action. Turning either layout on or off also hides the other. For a download,
 * SetAssetsDownloadingSize comes first, as it picks the unit in which later progress is written;
 * SetAssetsDownloadingProgress then updates bar and text together.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>Shown whenever the player has to wait: with a text about what is going on, or with the progress of a download.</summary>
[UIScreenTemplate("UILoadingScreen")]
public sealed class UILoadingScreen : UIScreen
{
    [Authored] private MainLayout _mainLayout = null!;
    [Authored] private AssetsDownloadLayout _assetsDownloadingLayout = null!;
    [Authored] private UIConfirmationWindow _assetsDownloadingErrorDialog = null!;

    /// <summary>
    /// Chosen from the total size and kept for the whole download, so that both numbers of the text
    /// share a unit that doesn't change along the way.
    /// </summary>
    private DataUnit _assetsDownloadingSizeUnit = DataUnit.Byte;
    private string _assetsDownloadingSizeUnitLocalized = "";

    /// <summary>
    /// With false, both layouts end up hidden.
    /// </summary>
    public void SetMainLayoutActive(bool isActive)
    {
        _mainLayout.Root.Active = isActive;
        _assetsDownloadingLayout.Root.Active = false;
    }

    public void SetAssetsDownloadingLayoutActive(bool isActive)
    {
        _assetsDownloadingLayout.Root.Active = isActive;
        _mainLayout.Root.Active = false;
    }

    public void SetMainTextTerm(string term) => _mainLayout.Text.Term = term;

    public void SetAssetsDownloadingSize(long totalBytes)
    {
        var progress = _assetsDownloadingLayout.Progress;
        progress.Min = 0;
        progress.Max = totalBytes;
        progress.Value = 0;
        _assetsDownloadingSizeUnit = totalBytes.GetMaxDataUnit();
        _assetsDownloadingSizeUnitLocalized = _assetsDownloadingSizeUnit.LocalizeShort();
    }

    public void SetAssetsDownloadingProgress(long totalBytes, long downloadedBytes)
    {
        // The maximum follows the total given here, but the unit stays the one from
        // SetAssetsDownloadingSize.
        _assetsDownloadingLayout.Progress.Max = totalBytes;
        _assetsDownloadingLayout.Progress.Value = downloadedBytes;
        SetAssetsDownloadingProgressText(totalBytes, downloadedBytes);
    }

    public void SetAssetsDownloadingProgressText(long totalBytes, long downloadedBytes)
    {
        // The enum's number is the divisor, so it has to be the count of bytes in the unit; as a
        // float it keeps the fraction. For a unit of 1048576, 5242880 of 10485760 bytes become 5.0
        // and 10.0. The decimal sign follows the current culture.
        var unit = (float)_assetsDownloadingSizeUnit;
        _assetsDownloadingLayout.ProgressText.Content =
            string.Format("{0:0.0}/{1:0.0} {2}", downloadedBytes / unit, totalBytes / unit, _assetsDownloadingSizeUnitLocalized);
    }

    public void ShowAssetsDownloadingErrorDialog(Action onRetry) => ShowErrorDialog("Download/Failed", onRetry);

    public void ShowContentErrorDialog(Action onRetry) => ShowErrorDialog("Content/Damaged", onRetry);

    protected override void WhenCreated() => SetMainLayoutActive(true);

    /// <summary>
    /// The first argument is only a prefix: "Download/Failed" leads to the terms
    /// "Download/Failed/Title" and "Download/Failed/Description", so a new kind of error needs
    /// both.
    /// </summary>
    private void ShowErrorDialog(string terms, Action onRetry) =>
        _assetsDownloadingErrorDialog.SetTitle($"{terms}/Title").SetDescription($"{terms}/Description").OnConfirm(onRetry).Show();

    private sealed class MainLayout
    {
        [Authored] public SceneObject Root = null!;
        [Authored] public LocalText Text = null!;
        [Authored] public SceneObject? Spinner;
    }

    private sealed class AssetsDownloadLayout
    {
        [Authored] public SceneObject Root = null!;
        [Authored] public Text ProgressText = null!;
        [Authored] public Slider Progress = null!;
    }
}
