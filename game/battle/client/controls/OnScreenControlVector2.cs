namespace Vortane.Core.Systems.Input.Controls;

/// <summary>Writes the position of a finger to a control with two axes.</summary>
public sealed class OnScreenControlVector2 : OnScreenControl
{
    public void SendVector2(Vector2 value) => Write(value);
}
