namespace Vortane.Core.Systems.Client.Voice;

/// <summary>Lets the players of a battle talk to each other, in channels by name.</summary>
public interface IVoiceService
{
    IReadOnlyList<IVoiceChannel> Channels { get; }

    Task InitializeAsync();

    Task LoginAsync(string userName);

    Task DeinitializeAsync();

    Task<IVoiceChannel> ConnectToChannelAsync(string channelName);

    Task LeaveChannelAsync(string channelName);
}
