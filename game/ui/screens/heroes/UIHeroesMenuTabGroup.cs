/*
 * Lets the base class finish its own creation first, then selects the tab the menu opens with.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.Toggle;

/// <summary>Begins with the equipment.</summary>
public sealed class UIHeroesMenuTabGroup : TabGroup<HeroesMenuToggleType>
{
    protected override void WhenCreated()
    {
        base.WhenCreated();
        Select(HeroesMenuToggleType.Equipment);
    }
}
