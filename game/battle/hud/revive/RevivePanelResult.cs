namespace Vortane.Core.UI.Battle.RevivePanel.Info;

/// <summary>The player's answer to the offer of a revive.</summary>
public enum RevivePanelResult : byte
{
    Discarded = 0,
    Activated = 1,
}
