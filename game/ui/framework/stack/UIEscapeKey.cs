namespace Vortane.Core.UI;

/// <summary>
/// Escape presses the cross of the frontmost window, else the way back. It reaches no further than the pointer, so what
/// lies under a veil, a lesson or a blocker stays as it is.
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
