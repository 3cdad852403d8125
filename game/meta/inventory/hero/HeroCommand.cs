/*
 * Hands the injected HeroService to the hero commands and names heroes for their option lists.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Debug;

/// <summary>A developer's way to change the player's heroes without paying.</summary>
public abstract class HeroCommand : ConsoleCommand
{
    protected HeroService HeroService { get; private set; } = null!;

    [Inject]
    public void Constructor(HeroService heroService) => HeroService = heroService;

    /// <summary>
    /// The running number keeps the names unique, since ToDictionary throws on a duplicate key.
    /// </summary>
    protected static Dictionary<string, string> NameAll(IEnumerable<HeroItemModel> heroes) =>
        heroes.Select((hero, i) => (hero.Id, Name: $"{hero.Config.Id} lv.{hero.Level} ({i + 1})")).ToDictionary(entry => entry.Name, entry => entry.Id);
}
