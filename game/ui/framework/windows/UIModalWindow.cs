namespace Vortane.Core.UI.Screens;

/// <summary>A small window inside a screen or panel; it is shown while its object is active.</summary>
public class UIModalWindow : SceneComponent
{
    private readonly SceneEvent ShownEvent = new();
    private readonly SceneEvent HiddenEvent = new();

    public SceneEvent Shown => ShownEvent;

    public SceneEvent Hidden => HiddenEvent;

    public virtual bool IsShown => SceneObject.Active;

    [Callable]
    public virtual void Show()
    {
        if (IsShown)
            return;
        SceneObject.Active = true;
        Shown.Invoke();
    }

    [Callable]
    public virtual void Hide()
    {
        if (!IsShown)
            return;
        SceneObject.Active = false;
        Hidden.Invoke();
    }
}
