/*
 * Keeps a table from channel name to one participant, the player, and raises Joined or Left when
 * an entry is added or removed. No sound or connection is involved, so the methods finish their
 * work before they return. LogOut leaves the channels first, so handlers of Left still see
 * IsLoggedIn as true.
 */
namespace Engine;

/// <summary>Channels without sound, in which the player is alone.</summary>
public sealed class SilentVoice(IOnlineAccounts accounts) : IOnlineVoice
{
    private readonly Dictionary<string, Participant> _channels = [];

    public event Action<IVoiceParticipant>? Joined;
    public event Action<IVoiceParticipant>? Left;

    public bool IsLoggedIn { get; private set; }

    public bool IsMicrophoneMuted { get; set; }

    public Task Start(IReadOnlyDictionary<string, object>? options = null) => Task.CompletedTask;

    public Task LogIn(string displayName)
    {
        IsLoggedIn = true;
        return Task.CompletedTask;
    }

    public async Task LogOut()
    {
        // Goes through a copy of the keys, because Leave removes entries and handlers of Left
        // could join channels during the loop.
        foreach (var channel in _channels.Keys.ToArray())
            await Leave(channel);
        IsLoggedIn = false;
    }

    public Task Join(string channel)
    {
        // The player's id is fixed here, at joining; it is empty if there is none yet.
        var self = new Participant(accounts.PlayerId ?? "", channel);
        // Joining a channel again keeps the first participant and raises no event.
        if (_channels.TryAdd(channel, self))
            Joined?.Invoke(self);
        return Task.CompletedTask;
    }

    public Task Leave(string channel)
    {
        if (_channels.Remove(channel, out var self))
            Left?.Invoke(self);
        return Task.CompletedTask;
    }

    public IReadOnlyList<IVoiceParticipant> ParticipantsOf(string channel) =>
        _channels.TryGetValue(channel, out var self) ? [self] : [];

    private sealed class Participant(string playerId, string channel) : IVoiceParticipant
    {
        public event Action<bool>? SpeakingChanged
        {
            add { }
            remove { }
        }

        public string PlayerId => playerId;
        public string Channel => channel;
        public bool IsSelf => true;
        public bool IsSpeaking => false;
        public bool IsMuted { get; set; }
    }
}
