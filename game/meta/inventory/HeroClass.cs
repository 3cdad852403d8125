/*
 * Hero classes; None also applies while no hero is selected.
 */
namespace Vortane.Meta.Features.Inventory.Common.Model;

public enum HeroClass
{
    None = 0,
    Tank = 1,
    Support = 2,
    Striker = 3,
}
