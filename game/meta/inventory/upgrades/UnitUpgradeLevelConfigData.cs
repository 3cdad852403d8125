namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>What one level gives a unit, on top of those before it.</summary>
public sealed class UnitUpgradeLevelConfigData : UpgradeLevelConfigData
{
    [Authored] private UnitImpactRoster _upgradingImpactRoster = new();

    /// <summary>What beating a unit of this level counts.</summary>
    [field: Authored] public int SpawnScore { get; init; }

    /// <summary>Its abilities take the place of the unit's.</summary>
    [field: Authored] public bool AreImpactsUpgrading { get; init; }

    [field: Authored] public IReadOnlyList<UnitPropertyModification> Properties { get; init; } = [];

    public UnitImpactRoster? UpgradingImpactRoster
    {
        get => AreImpactsUpgrading ? _upgradingImpactRoster : null;
        init => _upgradingImpactRoster = value ?? new();
    }

    /// <summary>For bots.</summary>
    [field: Authored] public IReadOnlyList<LevelledCard> Cards { get; init; } = [];

    /// <summary>What reaching the level costs.</summary>
    [field: Authored] public Price[] Prices { get; init; } = [];

    public Term GetRankDescriptionTerm(string unitNameTerm) => new($"{unitNameTerm}/Upgrade/DescriptionRank{Rank}");
}
