/*
 * Covers the player's profile, the consent to the policy and the sound volumes. The nickname and
 * avatar are constants. CheckPolicy goes from the stored answer to the policy screen and back to
 * storage, so the screen is shown only while no consent is stored.
 */
using Vortane.Core.Client.Audio;
using Vortane.Core.UI.Screens.Policy;

namespace Vortane.Core;

public sealed class AvatarConfig : ScriptableConfig;

public sealed class PlayerService
{
    public string GetNickname() => "Recruit";

    public AvatarConfig? GetSelectedAvatar() => null;
}

public sealed class PolicyData
{
    public bool IsAgree { get; set; }
}

public interface IPolicyService
{
    Task<PolicyData> CheckPolicy();
}

/// <summary>Asks once and remembers a yes.</summary>
public sealed class PolicyService(ILocalDataProvider localData, IUIService uiService) : IPolicyService
{
    private const string Key = "PolicyData";

    public async Task<PolicyData> CheckPolicy()
    {
        // Contains comes first, so Get runs only for a key that exists; a null entry leads to the
        // screen as well.
        if (localData.Contains(Key) && localData.Get<PolicyData>(Key) is { } stored)
            return stored;
        var screen = await uiService.ShowAsync<UIPolicyScreen>();
        var answer = await screen.Show("", "");
        var data = new PolicyData { IsAgree = answer.IsAccepted };
        // A refusal is returned but not stored, so the next check asks again.
        if (data.IsAgree)
            localData.Set(Key, data);
        return data;
    }
}

/// <summary>Everything as loud as it was made.</summary>
public sealed class AudioSettingsInitializer(AudioService audioService)
{
    public void Initialize() => audioService.SfxVolume = audioService.MusicVolume = 1;
}
