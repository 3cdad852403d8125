namespace Vortane.Meta.Features.Gacha;

/// <summary>How far the player is with one gacha.</summary>
public interface IGachaModel
{
    string Id { get; }

    int RewardRosterIndex { get; }

    /// <summary>What has been drawn in this round: the reward's identifier by its place in the roster.</summary>
    IReadOnlyDictionary<int, string> CollectedRewards { get; }

    /// <summary>All that this round has.</summary>
    IReadOnlyList<GachaRewardModel> Rewards { get; }

    IPrice Price { get; }
}
