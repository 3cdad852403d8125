/*
 * Groups the nickname settings with the avatars that players can choose from.
 */
namespace Vortane.Meta.Features.Player;

public sealed class PlayerConfig : Asset
{
    [field: Authored] public PlayerNicknameConfig NicknameConfig { get; init; } = null!;

    /// <summary>
    /// Ids must be unique, because PlayerService builds a dictionary from them and a duplicate
    /// throws.
    /// </summary>
    [field: Authored] public PlayerAvatarConfig[] Avatars { get; init; } = [];
}
