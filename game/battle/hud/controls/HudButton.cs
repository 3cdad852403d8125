namespace Vortane.Core.UI.Input;

/// <summary>A button of the battle that a hero may lack: then nothing of it is seen.</summary>
public abstract class HudButton : SceneComponent, IEnabling
{
    public bool IsEnabled => SceneObject.Active;

    public void Enable() => SceneObject.Active = true;

    public void Disable() => SceneObject.Active = false;
}
