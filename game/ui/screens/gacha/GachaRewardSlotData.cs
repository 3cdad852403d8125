namespace Vortane.Core.UI.Screens.Gacha;

public sealed class GachaRewardSlotData
{
    public GachaRewardModel Reward { get; init; } = null!;
    public RewardCardData RewardCard { get; init; } = null!;

    /// <summary>Whether it has been drawn in this round.</summary>
    public bool Collected { get; init; }

    /// <summary>Whether the moving light is on it.</summary>
    public bool Highlighted { get; set; }

    public bool Selected { get; set; }
}
