/*
 * Gives the base class a write that turns every stored model into an entity and passes them to the
 * repository in one call.
 */
namespace Vortane.Meta.Features.Gacha;

public sealed class GachaStorageSyncService(GachaStorage storage, GachaRepository repository)
    : ModelSyncService(storage, () => repository.UpdateAsync(storage.Select(model => new GachaEntity(model.Id, model.RewardRosterIndex, new(model.CollectedRewards)))));
