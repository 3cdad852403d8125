/*
 * Adds a cancel button to the shared answer window. Both buttons end in HandleEvent, which hides
 * the window first if AutoHideOnEvent is set and then runs the stored action, if there is one.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>A window that can be confirmed or cancelled.</summary>
public class UIDialogWindow : UIAnswerWindow<UIDialogWindow>
{
    [Authored] private Button _cancelButton = null!;
    [Authored] private LocalText _cancelButtonText = null!;

    private Action? _onCancelDelegate;

    public UIDialogWindow SetCancelButton(string term, params ReadOnlySpan<(string Name, string Value)> parameters) => SetText(_cancelButtonText, term, parameters);

    public UIDialogWindow SetCancelButtonParams(params ReadOnlySpan<(string Name, string Value)> parameters) => SetParams(_cancelButtonText, parameters, refresh: true);

    public UIDialogWindow OnCancel(Action? action)
    {
        _onCancelDelegate = action;
        return this;
    }

    protected override void WhenCreated()
    {
        // The base method connects the confirm button, which would stay dead without this call.
        base.WhenCreated();
        _cancelButton.Clicked.Add(Cancel);
    }

    private void Cancel() => HandleEvent(_onCancelDelegate);
}
