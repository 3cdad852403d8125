/*
 * Needs no voice service: the constructor makes the local player's member, and the list, the
 * lookup and LocalMember all work on that one object.
 */
namespace Vortane.Core.Systems.Client.Voice;

/// <summary>A channel whose only member is the local player.</summary>
public sealed class StubVoiceChannel : IVoiceChannel
{
    private readonly StubVoiceChannelMember[] _members;

    public StubVoiceChannel(string name)
    {
        Name = name;
        var self = new StubVoiceChannelMember(isSelf: true);
        LocalMember = self;
        _members = [self];
    }

    /// <summary>
    /// Takes handlers without storing them, since nobody comes or goes after construction.
    /// </summary>
    public event Action<IVoiceChannel, IVoiceChannelMember>? MemberConnected
    {
        add { }
        remove { }
    }

    public event Action<IVoiceChannel, IVoiceChannelMember>? MemberDisconnected
    {
        add { }
        remove { }
    }

    public string Name { get; }

    public IVoiceChannelMember? LocalMember { get; }

    public IReadOnlyList<IVoiceChannelMember> Members => _members;

    /// <summary>
    /// Array.Find gives null when no identifier matches, which becomes both the out value and the
    /// false result.
    /// </summary>
    public bool TryGetMember(string memberId, [NotNullWhen(true)] out IVoiceChannelMember? member) =>
        (member = Array.Find(_members, member => member.Id == memberId)) is not null;

    public Task LeaveAsync() => Task.CompletedTask;
}
