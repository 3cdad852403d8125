/*
 * Removes the picked hero through HeroService; Hero holds the owned item's identifier, which the
 * options map from a readable name.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Debug;

public sealed class RemoveHeroCommand : HeroCommand
{
    [ConsoleField(Options = nameof(GetHeroes))] public string Hero = "";

    public override string Path => "Meta/Hero/Remove";

    public override void Execute() => HeroService.Delete(Hero);

    private Dictionary<string, string> GetHeroes() => NameAll(HeroService.GetAll());
}
