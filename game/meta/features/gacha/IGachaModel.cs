namespace Vortane.Meta.Features.Gacha;

/// <summary>The player's progress in one gacha.</summary>
public interface IGachaModel
{
    string Id { get; }

    int RewardRosterIndex { get; }

    /// <summary>The rewards drawn in this round: their identifiers, by index in the roster.</summary>
    IReadOnlyDictionary<int, string> CollectedRewards { get; }

    /// <summary>All that this round has.</summary>
    IReadOnlyList<GachaRewardModel> Rewards { get; }

    IPrice Price { get; }
}
