namespace Vortane.Core.UI.Screens.Policy;

/// <summary>Asks the player to accept the terms. Without that, the game doesn't continue.</summary>
[UIScreenTemplate("UIPolicyScreen")]
public sealed class UIPolicyScreen : UIScreen
{
    [Authored] private SceneObject _rootPanel = null!;

    /// <summary>The request to read the documents, with the buttons that open them.</summary>
    [Authored] private SceneObject _documents = null!;

    [Authored] private Button _privacyButton = null!;
    [Authored] private Button _termsButton = null!;
    [Authored] private Button _acceptButton = null!;

    private string _termsUrl = "";
    private string _privacyUrl = "";
    private bool _isAccepted;

    public async Task<UiPolicyResult> Show(string termsUrl, string privacyUrl)
    {
        _termsUrl = termsUrl;
        _privacyUrl = privacyUrl;
        // Hidden when there is no page to open.
        _termsButton.SceneObject.Active = termsUrl.Length > 0;
        _privacyButton.SceneObject.Active = privacyUrl.Length > 0;
        _documents.Active = termsUrl.Length > 0 || privacyUrl.Length > 0;
        _rootPanel.Active = true;
        _isAccepted = false;
        await Wait.Until(() => _isAccepted);
        _rootPanel.Active = false;
        return new UiPolicyResult(true);
    }

    protected override void WhenCreated()
    {
        _privacyButton.Clicked.Add(OpenPrivacy);
        _termsButton.Clicked.Add(OpenTerms);
        _acceptButton.Clicked.Add(Accept);
    }

    private void OpenPrivacy() => World.Device.OpenAddress(_privacyUrl);

    private void OpenTerms() => World.Device.OpenAddress(_termsUrl);

    private void Accept() => _isAccepted = true;
}
