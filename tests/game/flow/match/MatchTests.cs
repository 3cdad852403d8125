/*
 * Checks how the menu leads into a battle and what it shows after one. The states under test are
 * created by the game's container but get a test double as an argument: Matchmaking for finding a
 * match, TestAds for the advertisements. They are entered through game.States, and all games of a
 * test run on one TestNet. Matchmaking is service, ticket and ticket data in one, so a single
 * object sets the answer and records the question.
 */
using Engine.Tests;

namespace Vortane.Tests;

public sealed class MatchTests : IDisposable
{
    private readonly TestNet _net = new();

    public void Dispose() => _net.Dispose();

    [Theory]
    [InlineData("there is a match", MissionType.Multiplayer, false, TicketStatus.Found, false)]
    [InlineData("nobody else wants to play", MissionType.Multiplayer, false, TicketStatus.Timeout, true)]
    [InlineData("the menu plays alone", MissionType.Multiplayer, true, null, true)]
    [InlineData("a mission for one", MissionType.Singleplayer, false, null, true)]
    public void BattleIsFoundOrMadeHere(string why, MissionType type, bool isForced, TicketStatus? status, bool isOwn)
    {
        // The server is there in every case, so a battle of one's own is a decision and not the
        // lack of a server.
        var server = TestGame.Server(_net);
        var game = TestGame.InMenu(_net);
        var matchmaking = new Matchmaking { Result = status ?? TicketStatus.Failed };
        game.Run(() => game.States.EnterAsync(
            game.World.Container.Create<GameConnectingToMatchState>(matchmaking),
            new StartMatchmakingArgs(new OtherMission(game.Mission) { Type = type }, isForced)).Forget());
        game.RunUntil(() => game.IsPlaying);
        // An own battle has the player as host and leaves the server empty; a match found is the
        // reverse. Mixed results fail.
        Assert.True(isOwn == game.World.Network.IsHost && isOwn == (server.World.Network.Server.Peers.Count == 0), why);
        // Options is set by the request for a ticket, so null shows that nobody was asked. That is
        // expected where status is null.
        Assert.Equal(status is not null, matchmaking.Options is not null);
        if (matchmaking.Options is { } options)
            Assert.True(options.RangeWeapon is { Config: RangeWeaponConfig } && options.Equipments.Count == 0);
    }

    /// <summary>
    /// A battle costs 5 and the player starts with 60: after spending 56 the remaining 4 are too
    /// few and stay untouched, after 55 the remaining 5 are just enough and leave 0.
    /// </summary>
    [Theory]
    [InlineData(56, false, 4)]
    [InlineData(55, true, 0)]
    public void BattleCostsEnergy(int spentBefore, bool starts, long left)
    {
        var game = TestGame.InMenu(_net);
        var currencies = game.World.Container.Resolve<CurrencyService>();
        game.Run(() => currencies.Deduct("ENERGY", spentBefore));
        game.Press("Play");
        _net.RunTicks(10);
        Assert.Equal((starts, left), (game.IsPlaying, currencies.Get("ENERGY").Count));
        Assert.Equal(!starts, game.Log.Any(entry => entry.Text.Contains("Player doesn't have enough energy for battle (5 > 4)")));
    }

    /// <summary>
    /// The offer needs both an error and a battle to return to: the first case has a battle but no
    /// error, the second an error but no battle.
    /// </summary>
    [Theory]
    [InlineData("after the sign-in", ClientConnectionError.None, true, false)]
    [InlineData("the server took nobody", ClientConnectionError.AuthFailed, false, false)]
    [InlineData("a battle to come back to", ClientConnectionError.Unknown, true, true)]
    public void MenuOffersToReconnectOrShowsAnAdvertisement(string why, ClientConnectionError error, bool hasBattle, bool offers)
    {
        var game = TestGame.InMenu(_net);
        var ads = new TestAds();
        game.Run(() =>
        {
            // Set in every case, also to null, so that no battle left over from elsewhere decides
            // the result. The container has no content, as its presence and remaining time are
            // enough here.
            StaticObject<TimedContainer<ClientBattleStateArgs>>.Instance = hasBattle ? new(null!, TimeSpan.FromSeconds(600)) : null;
            game.States.EnterAsync(game.World.Container.Create<GameMainClientState>(ads), error).Forget();
        });
        game.RunUntilScreen<UIMainScreen>();
        _net.Run(0.5);
        Assert.True(offers == game.World.Scenes.All<Text>().Exists(text => text.Content == "Connection lost"), why);
        // The advertisement is shown when there is no offer, so the two don't meet.
        Assert.Equal(offers ? [] : ["run_finished"], ads.Placements);
    }

    private sealed class Matchmaking : IMatchmakingService, ITicket, ITicketData
    {
        private int _asked;

        public TicketStatus Result { get; init; }

        public ITicketOptions Options { get; private set; } = null!;

        public string Id => "ticket";

        public ITicket Ticket => this;

        /// <summary>
        /// The first two queries find the search in progress and the third gets the result, so the
        /// state has to keep asking.
        /// </summary>
        public TicketStatus Status => _asked < 3 ? TicketStatus.InProgress : Result;

        /// <summary>
        /// The address belongs to the server that the test has started on its net.
        /// </summary>
        public MatchAssignment? Assignment => Result == TicketStatus.Found ? new MatchAssignment("match", "localhost", 7777) : null;

        public Task<ITicket> CreateTicketAsync(ITicketOptions options)
        {
            Options = options;
            return Task.FromResult<ITicket>(this);
        }

        public Task<ITicketData> GetTicketDataAsync(ITicket ticket)
        {
            _asked++;
            return Task.FromResult<ITicketData>(this);
        }

        public Task DeleteTicketAsync(ITicket ticket) => Task.CompletedTask;
    }
}
