namespace Vortane.Core.UI.Screens.HeroesMenu.Toggle;

/// <summary>The pages of the heroes' screen.</summary>
public enum HeroesMenuToggleType
{
    Abilities = 0,
    Equipment = 1,
    Ranks = 2,
}
