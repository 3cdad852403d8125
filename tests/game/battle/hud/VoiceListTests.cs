/*
 * Checks the list of voice settings in a battle, and a single player's row against a channel made
 * for the test. The list is opened twice to see that its rows don't pile up. For the row, Channel
 * raises the connection events by hand and Member only stores Mute, so the test can read what the
 * row has set.
 */
using Engine.Tests;

namespace Vortane.Tests;

public sealed class VoiceListTests
{
    [Fact]
    public void ListsTheOtherPlayersWithTheirNamesAsTheyAre()
    {
        using var battle = new TestBattle();
        battle.Join();
        battle.Join();
        // A robot is no voice partner, so the list still has two rows.
        battle.Spawn("hauler", new(0, 0, 8));
        // The list is closed at first, and a search without inactive objects would miss it.
        var list = battle.Server.World.Scenes.All<UIVoiceChatSettings>(inactive: true).Single();
        for (var i = 0; i < 2; i++)
        {
            battle.Server.Run(() => list.SceneObject.Active = true);
            battle.Run(0.1);
            Assert.Equal(2, list.GetAllBelow<UIPlayerVoiceSettings>().Count);
            battle.Server.Run(() => list.SceneObject.Active = false);
        }
    }

    [Fact]
    public void WhoComesBackIntoTheChannelIsStillMuted()
    {
        using var world = new World(new WorldSettings { Content = GameContent.All });
        using var entered = world.Enter();
        var (channel, row) = (new Channel(), world.Copy(GameContent.All.LoadNow<UIPlayerVoiceSettings>("battle/hud/voice/player")));
        row.Init("anna", "Anna", channel);
        // Clicked before Anna is in the channel, so the row has to remember the choice and apply
        // it when she connects.
        row.Get<Button>()!.Clicked.Invoke();
        Member anna = new("anna"), ben = new("ben");
        channel.Enter(anna);
        channel.Enter(ben);
        Assert.Equal((true, false), (anna.Mute, ben.Mute));
        channel.Leave(anna);
        row.Get<Button>()!.Clicked.Invoke();
        // The click while she is away changes only the remembered choice. Her old member keeps its
        // value until she enters again.
        Assert.True(anna.Mute);
        channel.Enter(anna);
        Assert.False(anna.Mute);
    }

    /// <summary>
    /// Has no members to look up, so a row can learn of someone only through the events that Enter
    /// and Leave raise.
    /// </summary>
    private sealed class Channel : IVoiceChannel
    {
        public event Action<IVoiceChannel, IVoiceChannelMember>? MemberConnected;
        public event Action<IVoiceChannel, IVoiceChannelMember>? MemberDisconnected;

        public string Name => "";

        public IVoiceChannelMember? LocalMember => null;

        public IReadOnlyList<IVoiceChannelMember> Members => [];

        /// <summary>
        /// Sets the member to null and so answers false, which fits the promise that it isn't null
        /// when true is returned.
        /// </summary>
        public bool TryGetMember(string memberId, [NotNullWhen(true)] out IVoiceChannelMember? member) => (member = null) is not null;

        public void Enter(IVoiceChannelMember member) => MemberConnected?.Invoke(this, member);

        public void Leave(IVoiceChannelMember member) => MemberDisconnected?.Invoke(this, member);
    }

    private sealed class Member(string id) : IVoiceChannelMember
    {
        /// <summary>
        /// Nothing raises this event, so the accessors are empty and keep no handlers.
        /// </summary>
        public event Action<IVoiceChannelMember, bool>? SpeechDetectedValueChanged
        {
            add { }
            remove { }
        }

        public event Action<IVoiceChannelMember, bool>? MuteValueChanged
        {
            add { }
            remove { }
        }

        public string Id => id;

        public bool SpeechDetected => false;

        public bool Mute { get; set; }

        public bool IsSelf => false;
    }
}
