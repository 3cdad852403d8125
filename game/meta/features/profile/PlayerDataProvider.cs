/*
 * Reads and writes the player's online profile. The name goes through the account service; the
 * selected avatar and the flag for a changed name go through the data store, each under its own
 * key. Nothing is cached here.
 */
namespace Vortane.Meta.Features.Player;

public sealed class PlayerDataProvider(IOnlineAccounts accounts, IOnlineData data)
{
    private const string NicknameWasEditedKey = "NicknameWasEdited";
    private const string SelectedAvatarKey = "SelectedAvatar";

    public Task<string> GetNicknameAsync() => accounts.GetName();

    /// <summary>Returns the name as the sign-in service has stored it.</summary>
    public Task<string> SetNicknameAsync(string nickname) => accounts.SetName(nickname);

    public Task<bool> IsNicknameWasChangedAsync() => data.LoadOrSetAsideAsync<bool>(NicknameWasEditedKey);

    public Task SetNicknameWasChangedAsync(bool value) => data.SaveAsync(NicknameWasEditedKey, value);

    /// <summary>
    /// A null result becomes an empty string, which matches no avatar unless a config has an empty
    /// id.
    /// </summary>
    public async Task<string> GetSelectedAvatarAsync() => await data.LoadOrSetAsideAsync<string>(SelectedAvatarKey) ?? "";

    public Task SetSelectedAvatarAsync(string avatarId) => data.SaveAsync(SelectedAvatarKey, avatarId);
}
