/*
 * Checks the "outing" activity, in which heroes capture areas by standing in them and escort a
 * cart by staying close to it. The tests put a hero in place on the server, let a known time pass
 * and compare points or positions with what the speeds give, so the ranges follow from the
 * durations passed to Run. The client's copies are compared with the server's, and a
 * ClientActivityService provides the bars, indicators and arrows that the player sees. Rounds are
 * repeated to show that an activity can start again from the beginning.
 */
namespace Vortane.Tests;

public sealed class CaptureTests
{
    private static readonly Content Content = TestActivity.OpenContent("outing");

    /// <summary>Areas gain points while a hero is inside, lose them while none is, and start over when all are captured.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AreasAreCapturedByStandingInThem(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, Content);
        var client = battle.Join();
        var hero = TestBattle.On(battle.Server, TestBattle.Hero(client))!;
        var (areas, seen) = (battle.Server.World.Scenes.Single<CapturableAreaRoster>(), client.World.Scenes.Single<CapturableAreaRoster>());
        var state = client.World.Scenes.Single<SapperTaskState>();
        // The hero has to stand still for a long time, and robots must not end the stay.
        battle.Server.Run(() => hero.UnitNetworkState.IsInvincible = true);
        Stand(areas[0]);
        battle.Run(0.5);
        var activity = TestActivity.Create(battle, "outing");
        battle.Run(1);
        // The hero has been inside for 1.5 s, but without an active activity that earns nothing.
        Assert.Equal(0, areas[0].CurrentCapturePoints);

        for (var round = 0; round < 2; round++)
        {
            battle.Server.Run(activity.Activate);
            battle.Run(6);
            // About 5 points a second over 6 s. In the second round the same range shows that the
            // area started again from zero.
            Assert.InRange(areas[0].CurrentCapturePoints, 28, 31);
            Stand(areas[1]);
            battle.Run(5);
            // 5 s without a hero cost about 15 points, so an area loses them more slowly than it
            // gains them.
            Assert.InRange(areas[0].CurrentCapturePoints, 13, 16);
            Assert.Equal(areas[0].CurrentCapturePoints, seen[0].CurrentCapturePoints, 0.5f);
            battle.Run(6);
            // The hero has been in the second area for 11 s, enough to capture it. The first is
            // still open, so the task stays active.
            Assert.Equal((ActivityStatus.Active, 1, 2), (state.Status, state.CompletedAreasCount, state.TotalAreasCount));

            // During the pause the hero leaves the area.
            Stand(areas[0]);
            battle.Run(1);
            battle.Server.Run(activity.Deactivate);
            Stand(areas[1]);
            battle.Run(1);
            var points = areas[0].CurrentCapturePoints;
            battle.Server.Run(activity.Activate);
            battle.Run(1);
            // The hero stands in the other area when the activity resumes, yet the first second
            // must leave the points as they were during the pause.
            Assert.Equal(points, areas[0].CurrentCapturePoints);
            Stand(areas[0]);
            battle.RunUntil(() => state.Status == ActivityStatus.Completed);
            battle.Server.Run(activity.Deactivate);
        }

        // Takes effect at once on the server; points change only when the battle runs on.
        void Stand(CapturableArea area) => battle.Server.Run(() => hero.Transform.Position = area.Transform.Position);
    }

    [Fact]
    public void TheCartRollsOnlyInCompany()
    {
        using var battle = new TestBattle(dedicated: true, Content);
        var client = battle.Join();
        var hero = TestBattle.On(battle.Server, TestBattle.Hero(client))!;
        var (cart, seen) = (battle.Server.World.Scenes.Single<Cart>().Transform, client.World.Scenes.Single<Cart>().Transform);
        var start = cart.Position;
        battle.Server.Run(TestActivity.Create(battle, "outing").Activate);
        battle.Run(1);
        // The activity is active, but no hero is near, so the cart must not have moved at all.
        Assert.Equal(start, cart.Position);

        Stand(new(2, 0, 1));
        battle.Run(2);
        // 3 units in 2 s, which is a speed of 1.5.
        Assert.Equal(start.X + 3, cart.Position.X, 0.3f);
        Assert.Equal(cart.Position.X, seen.Position.X, 0.3f);
        Stand(new(9, 0, 6));
        battle.Run(1);
        // Left alone, the cart rolls back just as fast: one second takes it from 3 to about 1.5.
        Assert.Equal(start.X + 1.5f, cart.Position.X, 0.4f);
        var state = client.World.Scenes.Single<CartEscortTaskState>();
        // The 11 units take about 7 passes from here. The limit of 12 makes a cart that is stuck
        // fail the check below instead of running forever.
        for (var second = 0; second < 12 && state.Status != ActivityStatus.Completed; second++)
        {
            // Stand adds the start position, so it is subtracted here and the hero ends up exactly
            // where the cart is.
            Stand(cart.Position - start);
            battle.Run(1);
        }

        Assert.Equal(ActivityStatus.Completed, state.Status);
        Assert.Equal(start.X + 11, cart.Position.X, 0.01f);

        void Stand(Vector3 offset) => battle.Server.Run(() => hero.Transform.Position = start + offset);
    }

    /// <summary>For the host, a joined player and one who joins while it rolls back.</summary>
    [Fact]
    public void TheArrowsSayWhatTheCartDoes()
    {
        using var battle = new TestBattle(content: Content);
        var games = new List<TestGame> { battle.Server, battle.Join() };
        var cart = battle.Server.World.Scenes.Single<Cart>().Transform;
        // Done for both games before the activity starts; the player who joins later gets it while
        // the cart is already moving.
        games.ForEach(Show);
        battle.Server.Run(TestActivity.Create(battle, "outing").Activate);
        // About 28 units away, out of the cart's reach.
        GoTo(cart.Position + new Vector3(20, 0, 20));
        AssertArrows("");
        for (var round = 0; round < 2; round++)
        {
            // The cart moves on, so the hero is put back beside it every half second, for 5 s in
            // all.
            for (var i = 0; i < 10; i++)
                GoTo(cart.Position);
            AssertArrows("1");
            GoTo(cart.Position + new Vector3(20, 0, 20));
            AssertArrows("Back");
            // The newcomer has missed the moment when the cart turned back and must show the arrow
            // from the current state. The list keeps growing, so the second round checks this
            // player too.
            games.Add(battle.Join());
            Show(games[^1]);
            AssertArrows("Back");
            // Long enough for the cart to be back at its start, where no arrow is lit.
            battle.Run(8);
            AssertArrows("");
        }

        void GoTo(Vector3 position)
        {
            battle.Server.Run(() => TestBattle.Hero(battle.Server).Transform.Position = position);
            battle.Run(0.5);
        }

        // Joins the names of the lit arrows, so an empty string means none, and a second lit arrow
        // would make the text differ.
        void AssertArrows(string expected) => Assert.All(games, game => Assert.Equal(expected, string.Join(' ', game.World.Scenes
            .Single<CartSpriteMovementIndicator>().SceneObject.GetAllBelow<UISmoothSpriteActivator>().Where(arrow => arrow.IsActive).Select(arrow => arrow.SceneObject.Name))));

        static void Show(TestGame game) => game.Run(() => _ = new ClientActivityService(
            game.World.Scenes.All<ActivityTaskSceneData>(), ((BattleState)game.State!).BattleContainer.Create<ClientActivityHandlingFactory>()));
    }

    /// <summary>For the host and a joined player, also when the activity starts again.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ThePlayerSeesWhereToStand(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, Content);
        var client = dedicated ? battle.Join() : battle.Server;
        var services = ((BattleState)client.State!).BattleContainer;
        var hero = TestBattle.On(battle.Server, TestBattle.Hero(client))!;
        battle.Server.Run(() => hero.UnitNetworkState.IsInvincible = true);
        var activity = TestActivity.Create(battle, "outing");
        battle.Run(0.2);
        ClientActivityService shown = null!;
        client.Run(() => shown = new ClientActivityService(client.World.Scenes.All<ActivityTaskSceneData>(), services.Create<ClientActivityHandlingFactory>()));
        battle.Run(0.6);
        for (var round = 0; round < 2; round++)
        {
            battle.Server.Run(activity.Activate);
            battle.Run(1);
            // One indicator and one progress bar for each of the two areas.
            Assert.Equal((2, 2), Views());
            foreach (var area in battle.Server.World.Scenes.Single<CapturableAreaRoster>())
            {
                battle.Server.Run(() => hero.Transform.Position = area.Transform.Position);
                battle.RunUntil(() => area.IsCaptured);
                battle.Run(1);
                // The captured area loses its views while the open one keeps them. This relies on
                // A being the first in the roster.
                if (area.Id == "A")
                    Assert.Equal((1, 1), Views());
                if (round == 0)
                    Assert.Equal(area.Id == "A" ? "1/2" : "2/2", Counted());
            }

            Assert.Equal((0, 0), Views());
            battle.Run(4);
            battle.Server.Run(activity.Deactivate);
            battle.Run(1);
        }

        // A third start, so that the service is disposed while its views are on screen.
        battle.Server.Run(activity.Activate);
        battle.Run(1);
        client.Run(shown.Dispose);

        (int, int) Views() => (client.World.Scenes.All<CapturingIndicator>().Count, client.World.Scenes.All<UISapperActivityAreaProgressBar>().Count);

        // The slash is a text of its own in the panel. It is left out before joining, as "1", "/",
        // "2" would otherwise become "1///2" instead of "1/2".
        string Counted() => string.Join('/', client.World.Scenes.Single<UIActivityProgress>().SceneObject.GetAllBelow<Text>(inactive: true).Where(text => text.Content != "/").Select(text => text.Content));
    }
}
