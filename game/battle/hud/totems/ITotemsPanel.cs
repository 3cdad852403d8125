namespace Vortane.Core.UI.Hud.TotemPanel;

/// <summary>Shows how much of each totem still stands.</summary>
public interface ITotemsPanel
{
    void TrackTotemHp(ITotem totem);
    void UntrackTotemHp(ITotem totem);
}
