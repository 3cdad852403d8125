namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>One level of something that can be upgraded. Some levels lift it to its next rank.</summary>
public class UpgradeLevelConfigData : IEditableUpgradeLevel
{
    [field: Authored] public bool IsRankUp { get; init; }

    /// <summary>From 1 on.</summary>
    public int Rank { get; private set; }

    /// <summary>From 0 on.</summary>
    public int Level { get; private set; }

    void IEditableUpgradeLevel.SetRank(int rank) => Rank = rank;

    void IEditableUpgradeLevel.SetLevel(int level) => Level = level;

    public override string ToString() => IsRankUp ? $"Level {Level + 1} (Rank Up to {Rank})" : $"Level {Level + 1}";
}
