namespace Vortane.Core.UI.Screens;

/// <summary>A window that can be confirmed or cancelled.</summary>
public class UIDialogWindow : UIConfirmationWindow
{
    [Authored] private Button _cancelButton = null!;
    [Authored] private LocalText _cancelButtonText = null!;

    private Action? _onCancelDelegate;

    public new UIDialogWindow SetTitle(string term, params ReadOnlySpan<(string Name, string Value)> parameters) => (UIDialogWindow)base.SetTitle(term, parameters);

    public new UIDialogWindow SetDescription(string term, params ReadOnlySpan<(string Name, string Value)> parameters) => (UIDialogWindow)base.SetDescription(term, parameters);

    public new UIDialogWindow SetConfirmButton(string term, params ReadOnlySpan<(string Name, string Value)> parameters) => (UIDialogWindow)base.SetConfirmButton(term, parameters);

    public new UIDialogWindow SetTitleParams(params ReadOnlySpan<(string Name, string Value)> parameters) => (UIDialogWindow)base.SetTitleParams(parameters);

    public new UIDialogWindow SetDescriptionParams(params ReadOnlySpan<(string Name, string Value)> parameters) => (UIDialogWindow)base.SetDescriptionParams(parameters);

    public new UIDialogWindow SetConfirmButtonParams(params ReadOnlySpan<(string Name, string Value)> parameters) => (UIDialogWindow)base.SetConfirmButtonParams(parameters);

    public new UIDialogWindow OnConfirm(Action? action) => (UIDialogWindow)base.OnConfirm(action);

    public UIDialogWindow SetCancelButton(string term, params ReadOnlySpan<(string Name, string Value)> parameters) => (UIDialogWindow)SetText(_cancelButtonText, term, parameters);

    public UIDialogWindow SetCancelButtonParams(params ReadOnlySpan<(string Name, string Value)> parameters) => (UIDialogWindow)SetParams(_cancelButtonText, parameters, refresh: true);

    public UIDialogWindow OnCancel(Action? action)
    {
        _onCancelDelegate = action;
        return this;
    }

    protected override void WhenStarted()
    {
        base.WhenStarted();
        _cancelButton.Clicked.Add(Cancel);
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        _cancelButton.Clicked.Remove(Cancel);
    }

    private void Cancel() => HandleEvent(_onCancelDelegate);
}
