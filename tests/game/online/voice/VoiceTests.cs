/*
 * Drives the cloud voice service with a fake voice backend that raises arrivals and departures on
 * demand and counts logins. The first test follows the events into the channel's member list and
 * follows muting back to the backend. The second lets the backend refuse each login and moves the
 * world's clock to count the attempts.
 */
namespace Vortane.Tests;

public sealed class VoiceTests
{
    [Fact]
    public async Task MembersComeAndGoAsTheServiceTells()
    {
        using var world = new World();
        using var entered = world.Enter();
        var voice = new Voice();
        using var service = new CloudVoiceService(voice, new CloudVoiceLoginConfig(), new EmptyPermissionsRequester(), LoggerFactory.CreateLogger<CloudVoiceService>());
        await service.InitializeAsync();
        var channel = await service.ConnectToChannelAsync("match");
        // Connecting again to a channel already joined hands back the same object, so callers may
        // hold on to it.
        Assert.Same(channel, await service.ConnectToChannelAsync("match"));
        // The member's ID is the part before the dot: "bob.1234" is found as "bob" below.
        var bob = new Participant("bob.1234", "match", false);
        voice.Arrive(new Participant("ann.77", "match", true));
        voice.Arrive(bob);
        // This one belongs to another channel and must not turn up among the members of "match".
        voice.Arrive(new Participant("eve", "elsewhere", false));
        Assert.Equal(["ann", "bob"], channel.Members.Select(member => member.Id));
        Assert.Equal("ann", channel.LocalMember!.Id);
        // Muting oneself goes to the microphone of the whole backend, while muting another member
        // sets the flag on that participant only.
        channel.LocalMember.Mute = true;
        Assert.True(voice.IsMicrophoneMuted);
        Assert.True(channel.TryGetMember("bob", out var other) && !other.Mute);
        other.Mute = true;
        Assert.True(bob.IsMuted);
        voice.Leave(bob);
        Assert.Single(channel.Members);
        await service.LeaveChannelAsync("match");
        Assert.Empty(service.Channels);
    }

    [Fact]
    public async Task LoginIsTriedAgainAsOftenAsTheSettingsSay()
    {
        using var world = new World();
        using var entered = world.Enter();
        var voice = new Voice { RefusesLogin = true };
        using var service = new CloudVoiceService(
            voice, new CloudVoiceLoginConfig { RepetitionCount = 2, RepetitionInterval = 10 }, new EmptyPermissionsRequester(), LoggerFactory.CreateLogger<CloudVoiceService>());
        await service.LoginAsync("Ann");
        // 90 ticks of 0.1 make 9 seconds, just short of the interval of 10, so only the first
        // attempt has been made.
        world.RunTicks(90, 0.1f);
        Assert.Equal(1, voice.Logins);
        // Another 60 seconds would have room for six more attempts. The total stays at 3, the
        // first login and its two repetitions.
        world.RunTicks(600, 0.1f);
        Assert.Equal(3, voice.Logins);
    }

    private sealed class Voice : IOnlineVoice
    {
        public event Action<IVoiceParticipant>? Joined;
        public event Action<IVoiceParticipant>? Left;

        public bool RefusesLogin { get; init; }
        public int Logins { get; private set; }
        public bool IsLoggedIn { get; private set; }
        public bool IsMicrophoneMuted { get; set; }

        public void Arrive(IVoiceParticipant participant) => Joined?.Invoke(participant);

        public void Leave(IVoiceParticipant participant) => Left?.Invoke(participant);

        public Task Start(IReadOnlyDictionary<string, object>? options = null) => Task.CompletedTask;

        public Task LogIn(string displayName)
        {
            Logins++;
            // A refusal shows only in this flag, since the returned task succeeds either way.
            IsLoggedIn = !RefusesLogin;
            return Task.CompletedTask;
        }

        public Task LogOut() => Task.CompletedTask;

        public Task Join(string channel) => Task.CompletedTask;

        public Task Leave(string channel) => Task.CompletedTask;

        /// <summary>
        /// Nobody is reported as present beforehand, so the members in the test can come from the
        /// Joined event alone.
        /// </summary>
        public IReadOnlyList<IVoiceParticipant> ParticipantsOf(string channel) => [];
    }

    private sealed record Participant(string PlayerId, string Channel, bool IsSelf) : IVoiceParticipant
    {
        /// <summary>
        /// Nothing here ever begins to speak, so handlers are accepted and dropped.
        /// </summary>
        public event Action<bool>? SpeakingChanged
        {
            add { }
            remove { }
        }

        public bool IsSpeaking => false;
        public bool IsMuted { get; set; }
    }
}
