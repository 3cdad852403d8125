/*
 * Keeps a mute flag in memory, which touches no microphone, and reports its changes.
 */
namespace Vortane.Core.Systems.Client.Voice;

/// <summary>A member who never speaks.</summary>
public sealed class StubVoiceChannelMember(bool isSelf) : IVoiceChannelMember
{
    private bool _mute;

    /// <summary>
    /// Handlers are not stored, as SpeechDetected cannot change.
    /// </summary>
    public event Action<IVoiceChannelMember, bool>? SpeechDetectedValueChanged
    {
        add { }
        remove { }
    }

    public event Action<IVoiceChannelMember, bool>? MuteValueChanged;

    public string Id => "";

    public bool SpeechDetected => false;

    public bool Mute
    {
        get => _mute;
        set
        {
            // Setting the same value again raises no event. Otherwise the field is set first, so
            // handlers read the new value from Mute.
            if (_mute == value)
                return;
            _mute = value;
            MuteValueChanged?.Invoke(this, value);
        }
    }

    public bool IsSelf { get; } = isSelf;
}
