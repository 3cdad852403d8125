namespace Vortane.Meta.Features.Inventory.Hero.Model;

public static class HeroItemModelExtensions
{
    /// <summary>None for a hero who has reached the last one.</summary>
    public static UnitUpgradeLevelConfigData? GetNextLevel(this HeroItemModel hero) => hero.Config.Config?.UpgradeTable?.GetLevelData(hero.Level + 1);
}
