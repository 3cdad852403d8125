/*
 * Shows the dodge button above the tutorial layer with an arrow, and waits until the dodge input
 * has come.
 */
namespace Vortane.Core;

/// <summary>The lesson about dodging with the button.</summary>
public sealed class DodgeButtonTutorialStep : InputTutorialStep
{
    [Authored] private Term _tipTerm;

    protected override async Task Teach(CancellationToken token)
    {
        SetStageStarted();
        Subscriptions.Add(PlayerInput.Dodge, Perform);
        var button = (DodgeButton)PlayerInputMediator.DodgeButton;
        button.Enable();
        TutorialUtils.AddToOverTutorialLayer(button.SceneObject);
        ShowArrow(button, _tipTerm, TipPlace.UpperLeft);
        await WaitUntilPerformed(token);
    }

    protected override void Release()
    {
        base.Release();
        // The controls may already be gone when the lesson is released.
        if (PlayerInputMediator.Exists())
        {
            var button = (DodgeButton)PlayerInputMediator.DodgeButton;
            TutorialUtils.RemoveFromOverTutorialLayer(button.SceneObject);
            // Enabled here too, so that the button comes back even if Teach was cut short before
            // enabling it.
            button.Enable();
        }

        TutorialPanel.ArrowTipWidget.Hide();
    }
}
