namespace Vortane.Core.UI.Input;

/// <summary>A button that is hidden when the hero has no use for it.</summary>
public abstract class HudButton : SceneComponent, IEnabling
{
    public bool IsEnabled => SceneObject.Active;

    public void Enable() => SceneObject.Active = true;

    public void Disable() => SceneObject.Active = false;
}
