namespace Vortane.Core.UI.Battle.RevivePanel.Configs;

/// <summary>When a team that is all down is offered to get up, and for how much.</summary>
public sealed class RevivePanelConfig : Asset
{
    [field: Authored] public int LimitPerMission { get; init; }

    /// <summary>So many offers are left out before a player sees his first one.</summary>
    [field: Authored] public int DeathsSkip { get; init; }

    [field: Authored] public Price Price { get; init; } = null!;

    /// <summary>To decide.</summary>
    [field: Authored] public TimeSpan TimerDuration { get; init; }
}
