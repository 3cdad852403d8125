/*
 * Passes the icon and level on to UIAbilityInfo and sets the name and description as terms, so
 * that one Init call replaces what the panel showed before.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu;

public sealed class UIHeroAbilityPanel : SceneComponent
{
    [Authored] private UIAbilityInfo _abilityInfo = null!;
    [Authored] private LocalText _name = null!;
    [Authored] private LocalText _description = null!;

    public void Init(ImpactConfig impactConfig, int level)
    {
        _abilityInfo.SetInfo(impactConfig, level);
        _name.Term = impactConfig.Name;
        _description.Term = impactConfig.Description;
    }
}
