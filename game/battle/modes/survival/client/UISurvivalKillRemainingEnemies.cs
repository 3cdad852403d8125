namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>Tells players to hunt down the robots that the boss has left behind.</summary>
public sealed class UISurvivalKillRemainingEnemies : UISurvivalWidget
{
    public Sequence? Sequence { get; set; }

    public Sequence Show(float fadeDuration, float showDuration) =>
        Sequence = Replace(World.Tweens.Sequence()).Append(FadeTo(1, fadeDuration)).Wait(showDuration).Append(FadeTo(0, fadeDuration));

    public void Hide() => HideAtOnce();
}
