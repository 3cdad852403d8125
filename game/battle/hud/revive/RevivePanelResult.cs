namespace Vortane.Core.UI.Battle.RevivePanel.Info;

/// <summary>What the player made of the offer to go on.</summary>
public enum RevivePanelResult : byte
{
    Discarded = 0,
    Activated = 1,
}
