namespace Vortane.Core.UI.Battle.RevivePanel.Configs;

/// <summary>When a revive is offered to a team whose heroes are all down, and its price.</summary>
public sealed class RevivePanelConfig : Asset
{
    [field: Authored] public int LimitPerMission { get; init; }

    /// <summary>The number of offers that are skipped before a player sees the first one.</summary>
    [field: Authored] public int DeathsSkip { get; init; }

    [field: Authored] public Price Price { get; init; } = null!;

    /// <summary>The time to decide.</summary>
    [field: Authored] public TimeSpan TimerDuration { get; init; }
}
