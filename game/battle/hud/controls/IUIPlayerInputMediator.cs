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

    /// <summary>Off while the hero is down: then the controls take no touches either.</summary>
    void SetActive(bool isActive);

    /// <summary>Off while the hero is stunned: then all buttons look disabled.</summary>
    void SetHandy(bool isHandy);
}
