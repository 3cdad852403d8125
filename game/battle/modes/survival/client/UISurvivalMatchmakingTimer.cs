namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>The countdown to the battle, while other players may still join.</summary>
public sealed class UISurvivalMatchmakingTimer : UISurvivalTimer
{
    [Authored] private Term _waitingText;

    private Term _countdownText;

    /// <summary>Whether the countdown can't begin yet, because the server expects more players.</summary>
    public void SetWaiting(bool isWaiting)
    {
        LocalizationParams.Term = isWaiting ? _waitingText : _countdownText;
        Bar.SceneObject.Active = !isWaiting;
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        _countdownText = LocalizationParams.Term;
    }

    protected override int Round(float seconds) => (int)seconds;
}
