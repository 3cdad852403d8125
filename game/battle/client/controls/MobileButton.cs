namespace Vortane.Core.Systems.Input.Devices;

/// <summary>The buttons that can be drawn on the screen.</summary>
public enum MobileButton
{
    Reload = 0,
    Ability = 1,
    Ultimate = 2,
    Dodge = 3,
    ExtraAbility = 4,
    MuteSelfVoice = 5,
    MuteParticipantsVoice = 6,
    Card1 = 7,
    Card2 = 8,
    Card3 = 9,
    RerollCards = 10,
}
