namespace Vortane.Core.UI.Screens.Main;

/// <summary>The player's progress when the menu was last shown.</summary>
public sealed class UILastDisplayedMission
{
    public int Index;
    public int WavesPassed;
}
