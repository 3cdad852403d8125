/*
 * Gives the player a new hero at the chosen level; HeroId is a config's identifier, not that of an
 * owned item.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Debug;

public sealed class AddHeroCommand : HeroCommand
{
    [ConsoleField(Options = nameof(GetHeroIds))] public string HeroId = "";
    [ConsoleField] public int Level;

    public override string Path => "Meta/Hero/Add";

    public override void Execute() => HeroService.Add(HeroId, Level);

    private IEnumerable<string> GetHeroIds() => HeroService.Configs.Keys;
}
