/*
 * Saves the ad bonus timestamp, read from the model when a pass runs, if the model is dirty.
 */
namespace Vortane.Meta.Features.AdBonus;

public sealed class AdBonusDataSyncService(AdBonusModel model, AdBonusDataProvider provider)
    : ModelSyncService(model, () => provider.SetAsync(new AdBonusEntity(model.DisplayTimestamp)));
