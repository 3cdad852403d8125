/*
 * Saves the avatar id that the model holds at the moment the write runs.
 */
namespace Vortane.Meta.Features.Player;

public sealed class PlayerAvatarSelectionModelSyncService(PlayerAvatarSelectionModel model, PlayerDataProvider provider)
    : ModelSyncService(model, () => provider.SetSelectedAvatarAsync(model.AvatarId));
