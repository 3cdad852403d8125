namespace Engine;

/// <summary>A button drawn on the screen that holds its control down for as long as it is pressed.</summary>
public sealed class OnScreenButton : OnScreenControl, IPointerDown, IPointerUp
{
    public void PointerDown(PointerEvent? pointer = null) => Write(true);

    public void PointerUp(PointerEvent? pointer = null) => Write(false);
}
