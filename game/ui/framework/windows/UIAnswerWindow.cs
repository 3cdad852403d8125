namespace Vortane.Core.UI.Screens;

/// <summary>
/// The common part of windows with buttons for an answer: a title, a text and the button that confirms. The setters
/// return the window, so that calls can be chained; then call <see cref="UIModalWindow.Show"/>. The actions are kept
/// when the window is shown again.
/// </summary>
public abstract class UIAnswerWindow<TWindow> : UIModalWindow where TWindow : UIAnswerWindow<TWindow>
{
    [Authored] private LocalText _title = null!;
    [Authored] private LocalText _description = null!;
    [Authored] private Button _confirmButton = null!;
    [Authored] private LocalText _confirmButtonText = null!;

    private Action? _onConfirmDelegate;

    /// <summary>Whether the window is hidden before a button's action runs.</summary>
    public bool AutoHideOnEvent = true;

    public TWindow SetTitle(string term, params ReadOnlySpan<(string Name, string Value)> parameters) => SetText(_title, term, parameters);

    public TWindow SetDescription(string term, params ReadOnlySpan<(string Name, string Value)> parameters) => SetText(_description, term, parameters);

    public TWindow SetConfirmButton(string term, params ReadOnlySpan<(string Name, string Value)> parameters) => SetText(_confirmButtonText, term, parameters);

    public TWindow SetTitleParams(params ReadOnlySpan<(string Name, string Value)> parameters) => SetParams(_title, parameters, refresh: true);

    public TWindow SetDescriptionParams(params ReadOnlySpan<(string Name, string Value)> parameters) => SetParams(_description, parameters, refresh: true);

    /// <summary>
    /// Unlike the methods above, it doesn't update the visible text; that only changes when it is next translated.
    /// </summary>
    public TWindow SetConfirmButtonParams(params ReadOnlySpan<(string Name, string Value)> parameters) => SetParams(_confirmButtonText, parameters, refresh: false);

    public TWindow OnConfirm(Action? action)
    {
        _onConfirmDelegate = action;
        return (TWindow)this;
    }

    protected override void WhenCreated() => _confirmButton.Clicked.Add(Confirm);

    protected void HandleEvent(Action? action)
    {
        if (AutoHideOnEvent)
            Hide();
        action?.Invoke();
    }

    protected TWindow SetText(LocalText text, string term, ReadOnlySpan<(string Name, string Value)> parameters)
    {
        SetParams(text, parameters, refresh: false);
        text.Term = term;
        return (TWindow)this;
    }

    protected TWindow SetParams(LocalText text, ReadOnlySpan<(string Name, string Value)> parameters, bool refresh)
    {
        foreach (var (name, value) in parameters)
            text.Set(name, value, refresh: false);
        if (refresh)
            text.Refresh();
        return (TWindow)this;
    }

    private void Confirm() => HandleEvent(_onConfirmDelegate);
}
