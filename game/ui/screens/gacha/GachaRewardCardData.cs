/*
 * Carries a prize, its card and a changeable selection mark to UIGachaRewardCard.
 */
namespace Vortane.Core.UI.Screens.Gacha;

public sealed class GachaRewardCardData
{
    public GachaRewardModel Reward { get; init; } = null!;
    public RewardCardData RewardCard { get; init; } = null!;
    public bool Selected { get; set; }
}
