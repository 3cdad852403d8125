namespace Vortane.Core.Systems.Client.Voice;

public interface IVoiceChannelMember
{
    event Action<IVoiceChannelMember, bool>? SpeechDetectedValueChanged;
    event Action<IVoiceChannelMember, bool>? MuteValueChanged;

    /// <summary>The player identifier.</summary>
    string Id { get; }

    bool SpeechDetected { get; }

    /// <summary>For the local player: whether the microphone is off. For others: whether they are muted here.</summary>
    bool Mute { get; set; }

    bool IsSelf { get; }
}
