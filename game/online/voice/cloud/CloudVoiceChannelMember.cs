/*
 * Wraps one participant of the voice service. Speech and the self flag are read from the
 * participant at each access, while the identifier is cut out once, at construction. Mute goes two
 * ways: to the microphone for the local player, to the participant's own flag for others.
 */
namespace Vortane.Infrastructure.Voice.Cloud;

/// <summary>A member that the voice service reports.</summary>
public sealed class CloudVoiceChannelMember : IVoiceChannelMember
{
    private readonly IOnlineVoice _voice;

    public CloudVoiceChannelMember(IVoiceParticipant participant, IOnlineVoice voice)
    {
        _voice = voice;
        Participant = participant;
        // "player7.abc" becomes "player7"; without a dot the whole text stays, and with several
        // only the part before the first is kept.
        Id = participant.PlayerId.Split('.')[0];
        participant.SpeakingChanged += isSpeaking => SpeechDetectedValueChanged?.Invoke(this, isSpeaking);
    }

    public event Action<IVoiceChannelMember, bool>? SpeechDetectedValueChanged;
    public event Action<IVoiceChannelMember, bool>? MuteValueChanged;

    public IVoiceParticipant Participant { get; }

    /// <summary>The service adds a suffix of its own to a player's identifier, after a dot.</summary>
    public string Id { get; }

    public bool SpeechDetected => Participant.IsSpeaking;

    public bool IsSelf => Participant.IsSelf;

    public bool Mute
    {
        get => IsSelf ? _voice.IsMicrophoneMuted : Participant.IsMuted;
        set
        {
            // Compares with what the service says now, as no copy is kept here; an unchanged value
            // raises no event.
            if (Mute == value)
                return;
            if (IsSelf)
                _voice.IsMicrophoneMuted = value;
            else
                Participant.IsMuted = value;
            MuteValueChanged?.Invoke(this, value);
        }
    }
}
