/*
 * Lets a developer add, remove and upgrade heroes from the console. The base class receives
 * HeroService by injection, and each command passes its fields to one method of it, whose
 * exceptions are not caught here. Adding takes a config's identifier, the other two that of an
 * owned hero.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Debug;

/// <summary>A developer's way to change the player's heroes without paying.</summary>
public abstract class HeroCommand : ConsoleCommand
{
    protected HeroService HeroService { get; private set; } = null!;

    [Inject]
    public void Constructor(HeroService heroService) => HeroService = heroService;

    /// <summary>
    /// Maps the shown name to the identifier. Two equal heroes differ only by their position, as in
    /// "knight lv.0 (1)" and "knight lv.0 (2)".
    /// </summary>
    protected static Dictionary<string, string> NameAll(IEnumerable<HeroItemModel> heroes) =>
        heroes.Select((hero, i) => (hero.Id, Name: $"{hero.Config.Id} lv.{hero.Level} ({i + 1})")).ToDictionary(entry => entry.Name, entry => entry.Id);
}

public sealed class AddHeroCommand : HeroCommand
{
    [ConsoleField(Options = nameof(GetHeroIds))] public string HeroId = "";
    [ConsoleField] public int Level;

    public override string Path => "Meta/Hero/Add";

    public override void Execute() => HeroService.Add(HeroId, Level);

    private IEnumerable<string> GetHeroIds() => HeroService.Configs.Keys;
}

public sealed class RemoveHeroCommand : HeroCommand
{
    [ConsoleField(Options = nameof(GetHeroes))] public string Hero = "";

    public override string Path => "Meta/Hero/Remove";

    public override void Execute() => HeroService.Delete(Hero);

    private Dictionary<string, string> GetHeroes() => NameAll(HeroService.GetAll());
}

public sealed class UpgradeHeroCommand : HeroCommand
{
    [ConsoleField(Options = nameof(GetHeroes))] public string Hero = "";

    public override string Path => "Meta/Hero/Upgrade";

    public override void Execute() => HeroService.Upgrade(Hero);

    /// <summary>
    /// Heroes at their highest level are left out, because Upgrade would throw for them.
    /// </summary>
    private Dictionary<string, string> GetHeroes() => NameAll(HeroService.GetAll().Where(HeroService.CanUpgradeLevel));
}
