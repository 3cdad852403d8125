namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>What one level gives a unit, in addition to the levels before it.</summary>
public sealed class UnitUpgradeLevelConfigData : UpgradeLevelConfigData
{
    [Authored] private UnitImpactRoster _upgradingImpactRoster = new();

    /// <summary>The score for defeating a unit of this level.</summary>
    [field: Authored] public int SpawnScore { get; init; }

    /// <summary>Whether the abilities of this level replace those of the unit.</summary>
    [field: Authored] public bool AreImpactsUpgrading { get; init; }

    [field: Authored] public IReadOnlyList<UnitPropertyModification> Properties { get; init; } = [];

    public UnitImpactRoster? UpgradingImpactRoster
    {
        get => AreImpactsUpgrading ? _upgradingImpactRoster : null;
        init => _upgradingImpactRoster = value ?? new();
    }

    /// <summary>The battle cards of a bot with this level.</summary>
    [field: Authored] public IReadOnlyList<LevelledCard> Cards { get; init; } = [];

    /// <summary>What reaching the level costs.</summary>
    [field: Authored] public Price[] Prices { get; init; } = [];

    public Term GetRankDescriptionTerm(string unitNameTerm) => new($"{unitNameTerm}/Upgrade/DescriptionRank{Rank}");
}
