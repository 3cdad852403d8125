namespace Engine;

/// <summary>A button on the screen that holds its control down while it is pressed.</summary>
public sealed class OnScreenButton : OnScreenControl, IPointerDown, IPointerUp
{
    public void PointerDown(PointerEvent? pointer = null) => Write(true);

    public void PointerUp(PointerEvent? pointer = null) => Write(false);
}
