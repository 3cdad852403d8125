namespace Vortane.Meta.Features.Gacha;

/// <summary>The stored progress in one gacha.</summary>
public readonly record struct GachaEntity(string Id, int RewardRosterIndex, Dictionary<int, string> CollectedRewards);

/// <summary>The part of it that is stored under the gacha's identifier.</summary>
public sealed class GachaEntityData
{
    public int RewardRosterIndex;
    public Dictionary<int, string>? CollectedRewards;
}
