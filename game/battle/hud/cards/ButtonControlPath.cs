namespace Vortane.Core.Features.Cards.Client.UI;

/// <summary>The control that a button on the screen presses.</summary>
public readonly record struct ButtonControlPath([field: Authored("m_ControlPath")] string ControlPath)
{
    public static explicit operator string(ButtonControlPath path) => path.ControlPath;
}
