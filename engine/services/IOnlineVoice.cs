namespace Engine;

/// <summary>Lets the players of a channel talk. All events are raised on the loop.</summary>
public interface IOnlineVoice
{
    event Action<IVoiceParticipant>? Joined;
    event Action<IVoiceParticipant>? Left;

    bool IsLoggedIn { get; }

    /// <summary>The player's own microphone.</summary>
    bool IsMicrophoneMuted { get; set; }

    /// <param name="options">Settings of the service by their names; it has a default for each.</param>
    Task Start(IReadOnlyDictionary<string, object>? options = null);

    Task LogIn(string displayName);

    Task LogOut();

    Task Join(string channel);

    Task Leave(string channel);

    /// <summary>The players in the channel, including this one; empty if this player hasn't joined it.</summary>
    IReadOnlyList<IVoiceParticipant> ParticipantsOf(string channel);
}

public interface IVoiceParticipant
{
    event Action<bool>? SpeakingChanged;

    string PlayerId { get; }
    string Channel { get; }
    bool IsSelf { get; }
    bool IsSpeaking { get; }

    /// <summary>Silences the participant for this player only.</summary>
    bool IsMuted { get; set; }
}
