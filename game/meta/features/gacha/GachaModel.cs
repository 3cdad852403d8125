/*
 * Holds the progress in one gacha: the current roster, its entries and those already drawn.
 */
namespace Vortane.Meta.Features.Gacha;

/// <inheritdoc/>
public sealed class GachaModel(string id, IPrice price) : IGachaModel
{
    public string Id { get; } = id;

    public int RewardRosterIndex { get; set; }

    /// <summary>
    /// Maps an entry's index in the current roster to its reward id, so GachaService clears it when
    /// the roster changes.
    /// </summary>
    public Dictionary<int, string> CollectedRewards { get; } = [];

    public IReadOnlyList<GachaRewardModel> Rewards { get; set; } = [];

    public IPrice Price { get; } = price;

    /// <summary>Whether only rewards are left that can be drawn repeatedly.</summary>
    public bool IsRoundOver => Rewards.All(reward => reward.Rarity == GachaRarity.ExtraRare || CollectedRewards.ContainsKey(reward.Index));

    IReadOnlyDictionary<int, string> IGachaModel.CollectedRewards => CollectedRewards;
}
