/*
 * Shows the double tap widget until a dodge is performed; Release drops the subscription and hides
 * the widget.
 */
namespace Vortane.Core;

/// <summary>The lesson about dodging without a button.</summary>
public sealed class DodgeDoubleTapTutorialStep : InputTutorialStep
{
    protected override async Task Teach(CancellationToken token)
    {
        SetStageStarted();
        Subscriptions.Add(PlayerInput.Dodge, Perform);
        Show(TutorialPanel.DodgeDoubleTapWidget);
        await WaitUntilPerformed(token);
    }

    protected override void Release()
    {
        base.Release();
        TutorialPanel.DodgeDoubleTapWidget.Hide();
    }
}
