/*
 * Gives every player the same nickname and no avatar.
 */
namespace Vortane.Core;

public sealed class AvatarConfig : ScriptableConfig;

public sealed class PlayerService
{
    public string GetNickname() => "Recruit";

    public AvatarConfig? GetSelectedAvatar() => null;
}
