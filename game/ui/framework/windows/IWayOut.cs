namespace Vortane.Core.UI;

/// <summary>A button that leads out of a window or a screen. Escape presses it if the pointer could press it.</summary>
public interface IWayOut
{
    IEnumerable<Button> Buttons { get; }
}
