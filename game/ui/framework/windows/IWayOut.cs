namespace Vortane.Core.UI;

/// <summary>Leads out of a window or a screen. Escape presses the button that the pointer could press.</summary>
public interface IWayOut
{
    IEnumerable<Button> Buttons { get; }
}
