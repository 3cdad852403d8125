namespace Vortane.Core.UI.Screens.Gacha;

public sealed class GachaRewardDetailsData
{
    public GachaRewardModel Reward { get; init; } = null!;
    public RewardCardData RewardCard { get; init; } = null!;
    public bool Collected { get; init; }

    /// <summary>The probability that the next draw gives it.</summary>
    public float Percentage { get; init; }
}
