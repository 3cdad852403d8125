namespace Vortane.Core.UI.Screens.Main;

/// <summary>How far the player was when he saw the menu last.</summary>
public sealed class UILastDisplayedMission
{
    public int Index;
    public int WavesPassed;
}
