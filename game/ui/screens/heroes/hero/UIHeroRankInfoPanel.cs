/*
 * Describes one rank of a hero by comparing the hero's level with the level at which the rank
 * begins.
 */
using System.Globalization;

namespace Vortane.Core.UI.Screens.HeroesMenu;

/// <summary>One rank: from which level on, and what it brings.</summary>
public sealed class UIHeroRankInfoPanel : SceneComponent, IPoolObject
{
    [Authored] private LocalText _levelParams = null!;
    [Authored] private SceneObject _lockMarker = null!;
    [Authored] private SceneObject _completeMarker = null!;
    [Authored] private LocalText _description = null!;

    public void SetData(HeroItemModel model, UnitUpgradeLevelConfigData upgradeLevelData)
    {
        // Levels count from 0 in the data and from 1 on the screen, so a rank with Level 9 is
        // shown as 10.
        _levelParams.Set("LEVEL", (upgradeLevelData.Level + 1).ToString(CultureInfo.InvariantCulture));
        // The two conditions are opposites, so one marker is on and the other off. A hero exactly
        // at the rank's level has completed it.
        _lockMarker.Active = model.Level < upgradeLevelData.Level;
        _completeMarker.Active = model.Level >= upgradeLevelData.Level;
        _description.Term = upgradeLevelData.GetRankDescriptionTerm(model.Config.Name.Name);
    }

    void IPoolObject.OnGet()
    {
    }

    void IPoolObject.OnRelease()
    {
    }
}
