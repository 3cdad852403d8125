namespace Vortane.Core.Systems.Client.Voice;

public interface IVoiceChannelMember
{
    event Action<IVoiceChannelMember, bool>? SpeechDetectedValueChanged;
    event Action<IVoiceChannelMember, bool>? MuteValueChanged;

    /// <summary>His player identifier.</summary>
    string Id { get; }

    bool SpeechDetected { get; }

    /// <summary>The own microphone for the player himself, else whether this player hears him.</summary>
    bool Mute { get; set; }

    bool IsSelf { get; }
}
