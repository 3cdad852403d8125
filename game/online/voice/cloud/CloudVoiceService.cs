/*
 * Runs voice channels over IOnlineVoice and keeps them in a list by name. Callers initialize, log
 * in, then connect and leave; the service's Joined and Left events find their channel by name and
 * update its members. Try catches failures to log in, join, leave or log out, and a failed login
 * is repeated in the background until it succeeds, the count runs out or Dispose cancels it.
 */
namespace Vortane.Infrastructure.Voice.Cloud;

/// <summary>
/// Voice chat over a hosted service. It is not bound anywhere yet: that needs its settings and the permissions in the
/// container, and code that starts it and logs the player in.
/// </summary>
public sealed class CloudVoiceService(
    IOnlineVoice voice,
    CloudVoiceLoginConfig loginConfig,
    IPermissionsRequester permissionsRequester,
    ILogger<CloudVoiceService> logger,
    CloudVoiceConfigurationOptionsBuilder? config = null) : IVoiceService, IDisposable
{
    private readonly List<CloudVoiceChannel> _channels = new(1);
    private readonly CancellationTokenSource _cts = new();

    public IReadOnlyList<IVoiceChannel> Channels => _channels;

    public async Task InitializeAsync()
    {
        logger.LogInfo("Starting initialization...");
        await permissionsRequester.RequestIfNeededAsync();
        // Not wrapped in Try: a failed start goes to the caller, and the handlers below are then
        // not attached.
        await voice.Start(config?.Build());
        voice.Joined += OnJoined;
        voice.Left += OnLeft;
        logger.LogInfo("Initialized.");
    }

    public async Task LoginAsync(string userName)
    {
        logger.LogInfo("Logging In.");
        await Try(() => voice.LogIn(userName));
        // Goes by the service's state, not by the caught failure. The retries are not awaited, so
        // this method returns while they still run.
        if (!voice.IsLoggedIn)
            RepeatLoginAsync(userName).Forget();
        logger.LogInfo($"Logged In ({voice.IsLoggedIn}).");
    }

    public async Task DeinitializeAsync()
    {
        voice.Joined -= OnJoined;
        voice.Left -= OnLeft;
        _channels.Clear();
        await Try(voice.LogOut);
    }

    public async Task<IVoiceChannel> ConnectToChannelAsync(string channelName)
    {
        logger.LogInfo($"Connecting to channel with name '{channelName}'.");
        if (Find(channelName) is { } connected)
        {
            logger.LogInfo("Already connected to the channel.");
            return connected;
        }

        // A failure is only logged further down; the channel is made and listed all the same.
        var failure = await Try(() => voice.Join(channelName));
        var channel = new CloudVoiceChannel(channelName, voice);
        // Reads those who are there after the join. Joined events that came during it found no
        // channel of this name, as it enters the list only below.
        foreach (var participant in voice.ParticipantsOf(channelName))
            channel.Add(participant);
        _channels.Add(channel);
        if (failure is null)
            logger.LogInfo("Connected to the channel.");
        else
            logger.LogWarning($"The channel '{channelName}' stays silent: {failure.Message}");
        return channel;
    }

    public async Task LeaveChannelAsync(string channelName)
    {
        if (Find(channelName) is not { } channel)
            return;
        // Taken out first, so Left events during the leave find no channel and raise no
        // MemberDisconnected.
        _channels.Remove(channel);
        await Try(() => voice.Leave(channelName));
        logger.LogInfo("Leaved from the channel.");
    }

    public void Dispose() => _cts.Cancel();

    private async Task RepeatLoginAsync(string userName)
    {
        // With a count of 3 and an interval of 60, up to three tries follow, each 60 seconds after
        // the one before has ended. A count of 0 gives none.
        for (var attempt = 1; !_cts.IsCancellationRequested && !voice.IsLoggedIn && (loginConfig.RepetitionCount < 0 || attempt <= loginConfig.RepetitionCount); attempt++)
        {
            await Wait.Seconds(loginConfig.RepetitionInterval, _cts.Token);
            logger.LogInfo($"Logging In (Repeated Attempt: {attempt})");
            await Try(() => voice.LogIn(userName));
            logger.LogInfo($"Logged In (Repeated Attempt: {attempt}, {voice.IsLoggedIn})");
        }
    }

    /// <summary>A battle also works without voice chat, so failures of the service end here.</summary>
    private static async Task<Exception?> Try(Func<Task> call)
    {
        try
        {
            await call();
            return null;
        }
        catch (Exception failure)
        {
            return failure;
        }
    }

    private CloudVoiceChannel? Find(string channelName) => _channels.Find(channel => channel.Name == channelName);

    /// <summary>
    /// Events for a channel that is not in the list are ignored.
    /// </summary>
    private void OnJoined(IVoiceParticipant participant) => Find(participant.Channel)?.Add(participant);

    private void OnLeft(IVoiceParticipant participant) => Find(participant.Channel)?.Remove(participant);
}
