/*
 * Raises the picked hero by one level; the options offer only heroes below their highest level, as
 * Upgrade throws otherwise.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Debug;

public sealed class UpgradeHeroCommand : HeroCommand
{
    [ConsoleField(Options = nameof(GetHeroes))] public string Hero = "";

    public override string Path => "Meta/Hero/Upgrade";

    public override void Execute() => HeroService.Upgrade(Hero);

    private Dictionary<string, string> GetHeroes() => NameAll(HeroService.GetAll().Where(HeroService.CanUpgradeLevel));
}
