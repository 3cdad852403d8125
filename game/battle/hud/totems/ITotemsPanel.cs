namespace Vortane.Core.UI.Hud.TotemPanel;

/// <summary>Shows the health of each totem.</summary>
public interface ITotemsPanel
{
    void TrackTotemHp(ITotem totem);
    void UntrackTotemHp(ITotem totem);
}
