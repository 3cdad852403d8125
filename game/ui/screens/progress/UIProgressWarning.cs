namespace Vortane.Core.UI.Screens;

/// <summary>
/// Tells the player what is wrong with the file that keeps his progress, each thing once: before he begins to play, else as
/// soon as he is in the menu.
/// </summary>
public sealed class UIProgressWarning : SceneComponent
{
    [Authored] private UIConfirmationWindow _window = null!;

    /// <summary>None where all is kept online.</summary>
    private ProfileFile? _file;

    private IUIService _uiService = null!;
    private int _told;

    private bool HasNews => _told < _file?.Troubles.Count;

    [Inject]
    public void ComponentConstructor(ProfileFile? file, IUIService uiService) => (_file, _uiService) = (file, uiService);

    /// <summary>Done when he has read all that there is.</summary>
    public async Task TellAsync()
    {
        while (HasNews)
        {
            var read = new TaskCompletionSource();
            Show(_file!.Troubles[_told++], read.SetResult);
            await read.Task;
        }
    }

    public void Show(ProfileTrouble trouble, Action? onRead = null) => _window
        .SetTitle($"Progress/{trouble.Fault}/Title")
        .SetDescription($"Progress/{trouble.Fault}/Words", ("PATH", trouble.Path))
        .OnConfirm(onRead)
        .Show();

    public void Hide() => _window.Hide();

    protected override void WhenStarted() => this.Run(WatchAsync);

    private async Task WatchAsync(CancellationToken token)
    {
        while (!await Wait.Until(() => HasNews && _uiService.ActiveScreen is UIPolicyScreen or UIMainScreen, token).OrCancelled())
            await TellAsync();
    }
}
