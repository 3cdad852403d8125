/*
 * Keeps a list of stub channels in memory and finishes each call before it returns, with no login
 * needed. Connecting adds a channel, leaving removes it, and deinitializing empties the list.
 */
namespace Vortane.Core.Systems.Client.Voice;

/// <summary>Channels without sound, in which the player is the only member.</summary>
public sealed class StubVoiceService : IVoiceService
{
    private readonly List<IVoiceChannel> _channels = new(1);

    public IReadOnlyList<IVoiceChannel> Channels => _channels;

    public Task InitializeAsync() => Task.CompletedTask;

    public Task LoginAsync(string userName) => Task.CompletedTask;

    public Task DeinitializeAsync()
    {
        _channels.Clear();
        return Task.CompletedTask;
    }

    public Task<IVoiceChannel> ConnectToChannelAsync(string channelName)
    {
        // There is one channel for each name: connecting twice to "team" gives the same object.
        // The match is case-sensitive.
        var channel = _channels.Find(channel => channel.Name == channelName);
        if (channel is null)
            _channels.Add(channel = new StubVoiceChannel(channelName));
        return Task.FromResult(channel);
    }

    public Task LeaveChannelAsync(string channelName)
    {
        var index = _channels.FindIndex(channel => channel.Name == channelName);
        // FindIndex gives -1 for a name that is not connected, and leaving it then does nothing.
        if (index >= 0)
            _channels.RemoveAt(index);
        return Task.CompletedTask;
    }
}
