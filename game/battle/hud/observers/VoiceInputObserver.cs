namespace Vortane.Core.Network.Client.Observing;

/// <summary>Lets players mute their own microphone, and choose which other players can be heard.</summary>
public sealed class VoiceInputObserver(IVoiceChannel voiceChannel, UIVoiceChatSettings voiceChatMenu) : ObjectObserver<PlayerInput>
{
    protected override void Subscribe(PlayerInput input)
    {
        Subscriptions.Add(input.MuteSelfVoice, OnMuteSelfVoice);
        Subscriptions.Add(input.MuteParticipantsVoice, OnMuteParticipantsVoice);
    }

    private void OnMuteSelfVoice()
    {
        if (voiceChannel.LocalMember is { } self)
            self.Mute = !self.Mute;
    }

    private void OnMuteParticipantsVoice() => voiceChatMenu.SceneObject.Active = !voiceChatMenu.SceneObject.Active;
}
