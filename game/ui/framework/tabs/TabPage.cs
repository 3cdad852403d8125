namespace Vortane.Core.UI.Tab;

/// <summary>What is shown while its tab is selected.</summary>
public class TabPage : SceneComponent
{
    public virtual void Show() => SceneObject.Active = true;

    public virtual void Hide() => SceneObject.Active = false;
}
