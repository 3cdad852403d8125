/*
 * Keeps voice channels as plain entries in a dictionary: connecting stores a new named object,
 * leaving removes it. Both calls return tasks that are already completed.
 */
namespace Vortane.Core;

public interface IVoiceChannel
{
    string Name { get; }
}

public interface IVoiceService
{
    Task<IVoiceChannel> ConnectToChannelAsync(string channelName);
    Task LeaveChannelAsync(string channelName);
}

/// <summary>Channels without a voice in them.</summary>
public sealed class StubVoiceService : IVoiceService
{
    private readonly Dictionary<string, IVoiceChannel> _channels = [];

    /// <summary>
    /// The indexer replaces an existing entry, so connecting twice under one name yields a new
    /// object instead of throwing as Add would.
    /// </summary>
    public Task<IVoiceChannel> ConnectToChannelAsync(string channelName) => Task.FromResult(_channels[channelName] = new Channel(channelName));

    public Task LeaveChannelAsync(string channelName)
    {
        _channels.Remove(channelName);
        return Task.CompletedTask;
    }

    private sealed record Channel(string Name) : IVoiceChannel;
}
