namespace Vortane.Core.UI.Screens.HeroesMenu.Utils;

/// <summary>The order in which heroes are listed.</summary>
public static class HeroSortUtil
{
    /// <summary>The player's own heroes first, then the others.</summary>
    public static IEnumerable<HeroItemModel> Sort(IEnumerable<HeroItemModel> availableHeroes, IEnumerable<HeroItemModel> allHeroes)
    {
        var owned = availableHeroes.ToArray();
        var ownedIds = owned.Select(hero => hero.Config.Id).ToHashSet();
        return Sort(owned).Concat(Sort(allHeroes.Where(hero => !ownedIds.Contains(hero.Config.Id))));
    }

    /// <summary>Heroes who are only announced come last.</summary>
    public static IEnumerable<HeroItemModel> Sort(IEnumerable<HeroItemModel> heroes) => heroes
        .OrderBy(hero => hero.Config.Config is null)
        .ThenBy(hero => hero.Config.Rarity)
        .ThenByDescending(hero => hero.Config.Class)
        .ThenByDescending(hero => hero.Level);
}
