namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>Until the battle begins, while others may still come.</summary>
public sealed class UISurvivalMatchmakingTimer : UISurvivalTimer
{
    protected override int Round(float seconds) => (int)seconds;
}
