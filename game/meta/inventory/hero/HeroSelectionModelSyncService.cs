/*
 * Saves the selected hero, reading HeroId when the save runs, not at construction.
 */
namespace Vortane.Meta.Features.Inventory.Hero;

public sealed class HeroSelectionModelSyncService(HeroSelectionModel model, HeroSelectionDataProvider provider)
    : ModelSyncService(model, () => provider.SetSelectedHeroAsync(model.HeroId));
