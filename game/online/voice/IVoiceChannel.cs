namespace Vortane.Core.Systems.Client.Voice;

public interface IVoiceChannel
{
    event Action<IVoiceChannel, IVoiceChannelMember>? MemberConnected;
    event Action<IVoiceChannel, IVoiceChannelMember>? MemberDisconnected;

    string Name { get; }

    /// <summary>The player himself; none until he has arrived.</summary>
    IVoiceChannelMember? LocalMember { get; }

    IReadOnlyList<IVoiceChannelMember> Members { get; }

    bool TryGetMember(string memberId, [NotNullWhen(true)] out IVoiceChannelMember? member);
}
