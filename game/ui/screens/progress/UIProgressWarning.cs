namespace Vortane.Core.UI.Screens;

/// <summary>
/// Tells the player what is wrong with the file that stores the progress, each problem once: before play begins, else
/// as soon as the menu is open.
/// </summary>
public sealed class UIProgressWarning : SceneComponent
{
    [Authored] private UIConfirmationWindow _window = null!;

    /// <summary>None if everything is stored online.</summary>
    private ProfileFile? _file;

    private IUIService _uiService = null!;
    private int _shown;

    private bool HasNews => _shown < _file?.Troubles.Count;

    [Inject]
    public void ComponentConstructor(ProfileFile? file, IUIService uiService) => (_file, _uiService) = (file, uiService);

    /// <summary>Ends when the player has read all messages.</summary>
    public async Task ShowAllAsync()
    {
        while (HasNews)
        {
            var read = new TaskCompletionSource();
            Show(_file!.Troubles[_shown++], read.SetResult);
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
            await ShowAllAsync();
    }
}
