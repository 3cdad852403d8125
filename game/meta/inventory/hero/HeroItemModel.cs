namespace Vortane.Meta.Features.Inventory.Hero.Model;

/// <summary>A hero that the player owns.</summary>
public sealed class HeroItemModel(string id, HeroItemConfig config, int level) : InventoryItemModel<HeroItemConfig>(id, config), IUpgradeableLevel
{
    public int Level { get; } = level;

    /// <summary>What each level gives and costs; none for a hero without levels.</summary>
    public IReadOnlyList<UnitUpgradeLevelConfigData> Levels => Config.Config?.UpgradeTable?.Levels ?? [];

    /// <summary>None at the highest level.</summary>
    public UnitUpgradeLevelConfigData? NextLevel => Levels.ElementAtOrDefault(Level + 1);

    public int MaxLevel => Math.Max(Levels.Count - 1, 0);
}
