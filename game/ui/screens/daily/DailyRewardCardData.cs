namespace Vortane.Core.UI.Screens;

public sealed class DailyRewardCardData(DailyRewardConfig config) : ICardData
{
    public DailyRewardConfig Config { get; } = config;
    public RewardCardData RewardCard { get; set; } = null!;
    public DailyRewardStatus Status { get; set; }

    /// <summary>How long it stays locked; below zero afterwards.</summary>
    public TimeSpan Time { get; set; }
}
