namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>Shows one stage of a battle, with its progress as a bar.</summary>
public abstract class UISurvivalStage : UISurvivalWidget
{
    [field: Authored, Fill(From.Own | From.Children)] protected Bar Bar { get; private set; } = null!;

    public Tween SetActive(bool isActive, float fadeDuration) => Replace(FadeTo(isActive ? 1 : 0, fadeDuration));
}
