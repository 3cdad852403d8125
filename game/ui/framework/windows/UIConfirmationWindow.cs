namespace Vortane.Core.UI.Screens;

/// <summary>
/// A window with one button. Its setters return the window, so that calls chain; then call <see cref="UIModalWindow.Show"/>.
/// The action stays for the next time it is shown.
/// </summary>
public class UIConfirmationWindow : UIModalWindow
{
    [Authored] private LocalText _title = null!;
    [Authored] private LocalText _description = null!;
    [Authored] private Button _confirmButton = null!;
    [Authored] private LocalText _confirmButtonText = null!;

    private Action? _onConfirmDelegate;

    /// <summary>Hides the window before the button's action runs.</summary>
    public bool AutoHideOnEvent = true;

    public UIConfirmationWindow SetTitle(string term, params ReadOnlySpan<(string Name, string Value)> parameters) => SetText(_title, term, parameters);

    public UIConfirmationWindow SetDescription(string term, params ReadOnlySpan<(string Name, string Value)> parameters) => SetText(_description, term, parameters);

    public UIConfirmationWindow SetConfirmButton(string term, params ReadOnlySpan<(string Name, string Value)> parameters) => SetText(_confirmButtonText, term, parameters);

    public UIConfirmationWindow SetTitleParams(params ReadOnlySpan<(string Name, string Value)> parameters) => SetParams(_title, parameters, refresh: true);

    public UIConfirmationWindow SetDescriptionParams(params ReadOnlySpan<(string Name, string Value)> parameters) => SetParams(_description, parameters, refresh: true);

    /// <summary>Shows with the next translation of the text, unlike the others.</summary>
    public UIConfirmationWindow SetConfirmButtonParams(params ReadOnlySpan<(string Name, string Value)> parameters) => SetParams(_confirmButtonText, parameters, refresh: false);

    public UIConfirmationWindow OnConfirm(Action? action)
    {
        _onConfirmDelegate = action;
        return this;
    }

    protected override void WhenStarted() => _confirmButton.Clicked.Add(Confirm);

    protected override void WhenDestroyed() => _confirmButton.Clicked.Remove(Confirm);

    protected void HandleEvent(Action? action)
    {
        if (AutoHideOnEvent)
            Hide();
        action?.Invoke();
    }

    protected UIConfirmationWindow SetText(LocalText text, string term, ReadOnlySpan<(string Name, string Value)> parameters)
    {
        SetParams(text, parameters, refresh: false);
        text.Term = term;
        return this;
    }

    protected UIConfirmationWindow SetParams(LocalText text, ReadOnlySpan<(string Name, string Value)> parameters, bool refresh)
    {
        foreach (var (name, value) in parameters)
            text.Set(name, value, refresh: false);
        if (refresh)
            text.Refresh();
        return this;
    }

    private void Confirm() => HandleEvent(_onConfirmDelegate);
}
