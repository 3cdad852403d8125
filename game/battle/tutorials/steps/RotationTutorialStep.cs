/*
 * Shows the look widget until the player has turned, but for at least ReadingTime: turning after 1
 * second ends it at 3, after 5 at 5.
 */
namespace Vortane.Core;

/// <summary>The lesson about turning, which is aiming.</summary>
public sealed class RotationTutorialStep : InputTutorialStep
{
    private const float ReadingTime = 3;

    protected override async Task Teach(CancellationToken token)
    {
        SetStageStarted();
        Subscriptions.Add(PlayerInput.Look, _ => Perform());
        Show(TutorialPanel.LookWidget);
        await WaitUntilPerformed(token, ReadingTime);
    }

    protected override void Release()
    {
        base.Release();
        TutorialPanel.LookWidget.Hide();
    }
}
