/*
 * Fills three panels, one for the ultimate and two for abilities. Each ability comes from
 * HeroService, or from the roster in the hero's config if the service has none. Init has to run
 * before SetData, which needs the service.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu;

/// <summary>A hero's abilities at their present level.</summary>
public sealed class UIHeroAbilitiesPanel : SceneComponent
{
    [Authored] private UIHeroAbilityPanel _ultimatePanel = null!;
    [Authored] private UIHeroAbilityPanel _abilityPanel = null!;
    [Authored] private UIHeroAbilityPanel _extraAbilityPanel = null!;

    private HeroService _heroService = null!;

    public void Init(HeroService heroService) => _heroService = heroService;

    public void SetData(HeroItemModel hero)
    {
        var roster = hero.Config.Config?.ImpactRoster;
        Show(_ultimatePanel, _heroService.GetHeroImpactConfig(hero, HeroService.GetUltimate) ?? roster?.Ultimate.Config, _heroService.GetHeroUltimateRank(hero));
        ShowAbility(_abilityPanel, 0);
        ShowAbility(_extraAbilityPanel, 1);

        // Number 0 is the first ability and 1 the extra one. A roster with a single ability gives
        // null for 1, which hides the extra panel.
        void ShowAbility(UIHeroAbilityPanel panel, int number) => Show(
            panel, _heroService.GetHeroImpactConfig(hero, level => HeroService.GetAbility(level, number)) ?? roster?.Abilities.ElementAtOrDefault(number)?.Config, _heroService.GetHeroAbilityRank(hero, number));
    }

    private static void Show(UIHeroAbilityPanel panel, ImpactConfig? ability, int rank)
    {
        panel.SceneObject.Active = ability is not null;
        // Ranks count from 0 but are shown from 1, so rank 0 appears as level 1.
        if (ability is not null)
            panel.Init(ability, rank + 1);
    }
}
