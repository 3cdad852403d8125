/*
 * Gives a bar item the two animation components that UIBarPanel drives: it activates and shows
 * them in Add, and hides and deactivates them in Remove. The references are filled from the scene,
 * so they are null until that has happened.
 */
namespace Vortane.Core.UI;

/// <inheritdoc/>
public class UIBarPanelItem : SceneComponent, IUIBarPanelItem
{
    [Authored, Fill(From.Own)] private UiRect _transform = null!;

    [field: Authored, Fill(From.Own)] public UISmoothActivator SmoothActivator { get; private set; } = null!;

    [field: Authored, Fill(From.Own)] public RisingAnimationComponent RisingAnimation { get; private set; } = null!;

    public new UiRect Transform => _transform;

    /// <summary>None once it has been destroyed.</summary>
    SceneObject? ISceneObject.SceneObject => this.Exists() ? SceneObject : null;
}
