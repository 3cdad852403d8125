namespace Vortane.Core.UI;

/// <summary>The panel with the player's buttons.</summary>
public interface IUIPlayerInputMediator
{
    IUltimateButton UltimateButton { get; }

    IAbilityButton AbilityButton { get; }

    IAbilityButton ExtraAbilityButton { get; }

    IReloadButton ReloadButton { get; }

    /// <summary>On the reload button.</summary>
    WeaponPanel WeaponPanel { get; }

    IDodgeButton DodgeButton { get; }

    IVoiceChatButton MuteParticipantsButton { get; }

    IVoiceChatButton MuteSelfButton { get; }

    /// <summary>Off while the hero lies: then nothing of it takes a touch either.</summary>
    void SetActive(bool isActive);

    /// <summary>Off while the hero is stunned: all buttons show that they would do nothing.</summary>
    void SetHandy(bool isHandy);
}
