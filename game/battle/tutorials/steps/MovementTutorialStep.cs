/*
 * Points an arrow at the movement stick and ends once the player has moved and the reading time is
 * over.
 */
namespace Vortane.Core;

/// <summary>The lesson about walking.</summary>
public sealed class MovementTutorialStep : InputTutorialStep
{
    private const float ReadingTime = 2;

    [Authored] private Term _tipTerm;

    protected override async Task Teach(CancellationToken token)
    {
        SetStageStarted();
        var stick = PlayerInputMediator.MoveJoystick;
        if (stick.Get<CanvasGroup>() is { } group)
            group.Alpha = 1;
        Subscriptions.Add(PlayerInput.Move, _ => Perform());
        // A direction already held counts at once, without waiting for another Move event; the
        // lesson then ends after the 2 seconds.
        if (PlayerInput.HeldMove != Vector2.Zero)
            Perform();
        ShowArrow(stick, _tipTerm, TipPlace.UpperRight);
        await WaitUntilPerformed(token, ReadingTime);
    }

    protected override void Release()
    {
        base.Release();
        TutorialPanel.ArrowTipWidget.Hide();
    }
}
