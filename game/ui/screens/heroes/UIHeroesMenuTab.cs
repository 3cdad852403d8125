/*
 * Binds the generic tab to HeroesMenuToggleType and adds nothing else.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.Toggle;

public sealed class UIHeroesMenuTab : Tab<HeroesMenuToggleType>;
