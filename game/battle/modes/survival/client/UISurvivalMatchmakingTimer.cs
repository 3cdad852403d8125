namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>The countdown to the battle, while other players may still join.</summary>
public sealed class UISurvivalMatchmakingTimer : UISurvivalTimer
{
    protected override int Round(float seconds) => (int)seconds;
}
