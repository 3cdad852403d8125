namespace Vortane.Core.UI;

/// <summary>
/// Escape presses the close button of the frontmost window, else the back button. It works only if the pointer could
/// press that button, so it does nothing under an overlay, a lesson or a blocker.
/// </summary>
public sealed class UIEscapeKey : SceneComponent
{
    protected override void Frame()
    {
        if (World.Input.WasPressed("<Keyboard>/escape"))
            Leave();
    }

    private void Leave()
    {
        var button = GetAllBelow<IWayOut>().SelectMany(way => way.Buttons).LastOrDefault(button => World.Pointers.Reaches((UiRect)button.Transform));
        foreach (var pressed in button?.SceneObject.GetAll<IClick>() ?? [])
            pressed.Click(null);
    }
}
