/*
 * Gives callers a channel's members as a list, by identifier, and through events when one comes or
 * goes.
 */
namespace Vortane.Core.Systems.Client.Voice;

public interface IVoiceChannel
{
    event Action<IVoiceChannel, IVoiceChannelMember>? MemberConnected;
    event Action<IVoiceChannel, IVoiceChannelMember>? MemberDisconnected;

    string Name { get; }

    /// <summary>The local player; none before they have joined.</summary>
    IVoiceChannelMember? LocalMember { get; }

    IReadOnlyList<IVoiceChannelMember> Members { get; }

    /// <summary>
    /// False, with a null member, when nobody has the identifier.
    /// </summary>
    bool TryGetMember(string memberId, [NotNullWhen(true)] out IVoiceChannelMember? member);
}
