/*
 * Mirrors the participants of one hosted channel. Its owner calls Add and Remove as they come and
 * go; Add wraps the participant in a member, and events tell the listeners. The voice object is
 * only handed on to the members, which need it for the microphone.
 */
namespace Vortane.Infrastructure.Voice.Cloud;

/// <summary>A channel whose members are those that the voice service reports.</summary>
public sealed class CloudVoiceChannel(string name, IOnlineVoice voice) : IVoiceChannel
{
    private readonly List<CloudVoiceChannelMember> _members = new(3);

    public event Action<IVoiceChannel, IVoiceChannelMember>? MemberConnected;
    public event Action<IVoiceChannel, IVoiceChannelMember>? MemberDisconnected;

    public string Name { get; } = name;

    public IVoiceChannelMember? LocalMember { get; private set; }

    public IReadOnlyList<IVoiceChannelMember> Members => _members;

    /// <summary>
    /// Compares with the shortened identifier, so one that still has the service's suffix finds
    /// nothing.
    /// </summary>
    public bool TryGetMember(string memberId, [NotNullWhen(true)] out IVoiceChannelMember? member) =>
        (member = _members.Find(member => member.Id == memberId)) is not null;

    public void Add(IVoiceParticipant participant)
    {
        var member = new CloudVoiceChannelMember(participant, voice);
        _members.Add(member);
        if (participant.IsSelf)
            LocalMember = member;
        // Raised last, so that handlers already find the member in Members and LocalMember.
        MemberConnected?.Invoke(this, member);
    }

    public void Remove(IVoiceParticipant participant)
    {
        // Looks for the same participant that Add was given; an unknown one is ignored, without an
        // event.
        if (_members.Find(member => member.Participant == participant) is not { } member)
            return;
        _members.Remove(member);
        MemberDisconnected?.Invoke(this, member);
    }
}
