namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>A reward that is made while the game runs.</summary>
public sealed class RewardableDto : IRewardable
{
    public string Id { get; set; } = "";
    public EntityKind Kind { get; set; }
    public EntityRarity Rarity { get; set; }
}
