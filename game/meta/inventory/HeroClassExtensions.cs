/*
 * Makes a Term from the class's name, so renaming a member changes it.
 */
namespace Vortane.Meta.Features.Inventory.Hero;

public static class HeroClassExtensions
{
    public static Term ToTerm(this HeroClass heroClass) => new($"Common/HeroClass/{heroClass}");
}
