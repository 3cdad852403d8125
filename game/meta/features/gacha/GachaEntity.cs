namespace Vortane.Meta.Features.Gacha;

/// <summary>A gacha as it is kept.</summary>
public readonly record struct GachaEntity(string Id, int RewardRosterIndex, Dictionary<int, string> CollectedRewards);

/// <summary>What stands under its identifier.</summary>
public sealed class GachaEntityData
{
    public int RewardRosterIndex;
    public Dictionary<int, string>? CollectedRewards;
}
