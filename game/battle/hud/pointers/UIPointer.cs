/*
 * Applies a UIPointerData to the pointer's icon, background and animator, both when Data is set
 * and when the pointer becomes visible again.
 */
namespace Vortane.Core.Features.Pointing;

/// <inheritdoc/>
public sealed class UIPointer : UIPointerBase<UIPointerData>
{
    /// <summary>
    /// Null leaves the choice to the template, while false overrides a template that says true.
    /// </summary>
    public override bool VisibleInsideViewport => Data.VisibleInsideViewport ?? base.VisibleInsideViewport;

    protected override void UpdateLayout()
    {
        Icon.Sprite = Data.Icon ?? DefaultIcon;
        Icon.SceneObject.Active = Icon.Sprite is not null;
        if (Data.Color is { } color)
            Background.Color = color;
        Animator.Set(MessageAnimationHash, Data.HasMessage);
        Animator.Set(PulsationAnimationHash, Data.Pulsation);
    }
}
