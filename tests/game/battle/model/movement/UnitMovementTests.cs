/*
 * Checks that a hero moves as its input says and that server, owner and onlookers agree on where
 * it is. Most tests use a dedicated server: the owning client changes its input or its transform
 * inside Run, the battle advances, and TestBattle.On finds the copy of the same hero on another
 * side for comparison. Some delay the wire so that messages cross on the way. The others let the
 * server overrule the client, by a teleport, a trap, a refused leap, a stun or the AI.
 */
namespace Vortane.Tests;

public sealed class UnitMovementTests
{
    /// <param name="part">Part of the hero's speed.</param>
    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(1, 1, 1)]
    [InlineData(0, 0.5f, 0.5f)]
    [InlineData(0, 0, 0)]
    public void HeroGoesWhereHisPlayerWants(float right, float ahead, float part)
    {
        // The battle is not dedicated, so the server itself has a hero and no network delay blurs
        // the distance.
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        battle.Run(0.2);
        var start = hero.Position;
        // Facing away from the walls.
        battle.Server.Run(() => hero.UnitNetworkInput.YRotation = -45);
        battle.Server.Run(() => hero.UnitNetworkInput.Move = new(right, ahead));
        battle.Run(1);
        // Input (1, 1) is longer than 1 but must bring no extra speed, so its part is 1 as for
        // straight ahead. With part 0 the range shrinks to 0, and the hero may not move at all.
        var way = hero.UnitNetworkState.UnitConfig!.Speed * part;
        Assert.InRange(Vector3.Distance(hero.Position, start), way * 0.95f, way * 1.05f);
        // Euler angles are read back from 0 to 360, so -45 appears as 315.
        Assert.Equal(315, hero.Transform.EulerAngles.Y, 0.1f);
    }

    /// <summary>The hero walks at once for the player who controls it, and all others follow.</summary>
    [Fact]
    public void AllSidesSeeAHeroInOnePlace()
    {
        using var battle = new TestBattle(dedicated: true);
        battle.Net.Wire.Delay = 0.05;
        var (anna, ben) = (battle.Join(), battle.Join());
        var hero = TestBattle.Hero(anna);
        var start = hero.Position;
        anna.Run(() => hero.UnitNetworkInput.YRotation = 30);
        anna.Run(() => hero.UnitNetworkInput.Move = Vector2.UnitY);
        battle.Run(0.2);
        // The owner's copy has to be well under way after 0.2 s, which shows that it moves by its
        // own input.
        Assert.True(Vector3.Distance(hero.Position, start) > 0.5f);
        battle.Run(1);
        anna.Run(() => hero.UnitNetworkInput.Move = Vector2.Zero);
        // The pause after the stop lets the delayed copies catch up, since they are compared with
        // a hero at rest.
        battle.Run(1.5);

        // Without this, sides that had all stayed at the start would agree as well.
        Assert.True(Vector3.Distance(hero.Position, start) > 4);
        Assert.All([battle.Server, ben], game =>
        {
            var seen = TestBattle.On(game, hero)!;
            Assert.True(Vector3.Distance(seen.Position, hero.Position) < 0.1f, $"{game.Peer} has him at {seen.Position}, he is at {hero.Position}");
            Assert.Equal(30, seen.Transform.EulerAngles.Y, 0.1f);
        });
    }

    [Fact]
    public void OthersSeeAHeroTurnRoundWithoutAJump()
    {
        using var battle = new TestBattle(dedicated: true);
        battle.Net.Wire.Delay = 0.05;
        var (anna, ben) = (battle.Join(), battle.Join());
        var hero = TestBattle.Hero(anna);
        anna.Run(() => hero.UnitNetworkInput.YRotation = -45);
        anna.Run(() => hero.UnitNetworkInput.Move = Vector2.UnitY);
        battle.Run(1);
        anna.Run(() => hero.UnitNetworkInput.Move = -Vector2.UnitY);
        anna.Run(() => hero.UnitNetworkInput.ExecuteDodge());
        // The view is measured, not the unit, because a jump would be seen there.
        var view = TestBattle.On(ben, hero)!.View!.Transform;
        var farthest = 0f;
        // "before" is renewed after each pass, so each distance covers a single short run. The 40
        // runs begin right after the turn and the dodge.
        for (var (tick, before) = (0, view.Position); tick < 40; tick++, before = view.Position)
        {
            battle.Run(0.01);
            farthest = Math.Max(farthest, Vector3.Distance(view.Position, before));
        }

        // The lower bound proves that the movement reached the onlooker during the measurement; a
        // view that stood still would otherwise pass. The upper bound is the jump that must not
        // happen.
        Assert.InRange(farthest, 0.1f, 0.3f);
    }

    [Fact]
    public void PlayerWhoIsPutElsewhereStaysThere()
    {
        using var battle = new TestBattle(dedicated: true);
        battle.Net.Wire.Delay = 0.1;
        var anna = battle.Join();
        var hero = TestBattle.Hero(anna);
        var onServer = TestBattle.On(battle.Server, hero)!;
        // She goes on walking slowly throughout, so reports from the old place are still on the
        // wire when the server moves the hero. They must not pull it back.
        anna.Run(() => hero.UnitNetworkInput.Move = new(0, 0.2f));
        battle.Run(0.3);
        var place = onServer.Position + new Vector3(-6, 0, 4);
        battle.Server.Run(() => onServer.UnitMovement.ResetMovement(place, new(0, 90, 0)));
        battle.Run(0.5);
        Assert.All([hero, onServer], unit =>
        {
            // The slow walk continues from the new place, hence the wide tolerance. The old place
            // is about 7.2 m away, so staying there would still fail.
            Assert.True(Vector3.Distance(unit.Position, place) < 1.5f, $"{unit.Position}, not {place}");
            Assert.Equal(90, unit.Transform.EulerAngles.Y, 0.1f);
        });
    }

    /// <summary>A trap holds the hero, whatever the player does; then the hero can be controlled again.</summary>
    [Fact]
    public void CapturedHeroGoesWhereTheServerWants()
    {
        using var battle = new TestBattle(dedicated: true);
        var anna = battle.Join();
        var hero = TestBattle.Hero(anna);
        var onServer = TestBattle.On(battle.Server, hero)!;
        battle.Server.Run(() =>
        {
            // The move is set after the capture, on the server's copy, and has to arrive as the
            // input on the owner's machine.
            battle.Services.Resolve<ICaptureUnitService>().Capture(onServer);
            onServer.UnitNetworkInput.Move = Vector2.UnitX;
        });
        battle.Run(0.1);
        Assert.Equal(Vector2.UnitX, hero.UnitNetworkInput.Move);
        battle.Server.Run(() => battle.Services.Resolve<ICaptureUnitService>().Release(onServer));
        battle.Run(0.1);
        // The release has to clear the imposed move, or the hero would keep walking without its
        // player pressing anything.
        Assert.Equal(Vector2.Zero, hero.UnitNetworkInput.Move);
    }

    /// <summary>A client that reports its hero elsewhere is corrected.</summary>
    [Fact]
    public void LeapIsNotBelieved()
    {
        using var battle = new TestBattle(dedicated: true);
        var anna = battle.Join();
        var hero = TestBattle.Hero(anna);
        var onServer = TestBattle.On(battle.Server, hero)!;
        battle.Run(0.2);
        var place = onServer.Position;
        // Writing to the transform goes past the input, as a client would that simply claims
        // another place. Nine metres in one step are far more than walking allows.
        anna.Run(() => hero.Transform.Position += new Vector3(-9, 0, 0));
        battle.Run(0.5);
        // Both copies are checked: the server must not follow, and the client must be put back.
        Assert.All([hero, onServer], unit => Assert.True(Vector3.Distance(unit.Position, place) < 0.2f, $"{unit.Position}, not {place}"));
    }

    /// <summary>The client lets the hero run on at its own speed.</summary>
    [Theory]
    [InlineData("stunned")]
    [InlineData("dead")]
    public void WhoCannotWalkGetsNowhereBySayingSo(string what)
    {
        using var battle = new TestBattle(dedicated: true);
        var anna = battle.Join();
        battle.Join();
        var hero = TestBattle.Hero(anna);
        var onServer = TestBattle.On(battle.Server, hero)!;
        battle.Run(0.5);
        var start = onServer.Position;
        battle.Server.Run(() =>
        {
            if (what == "dead")
                onServer.UnitNetworkState.Health = 0;
            else
                onServer.UnitNetworkState.BehaviourState = BehaviourState.Stun;
        });
        for (var tick = 0; tick < 300; tick++)
        {
            // The step is added to wherever the hero is by then, so the client pushes on after
            // each correction. Unhindered, 300 steps of 5.5 / 60 m would make 27.5 m, and the
            // server may give way by 8.5 m at most.
            anna.Run(() => hero.Transform.Position += new Vector3(0, 0, 5.5f / 60));
            battle.Net.Tick();
        }

        Assert.InRange(Vector3.Distance(onServer.Position, start), 0, 8.5f);
    }

    /// <summary>The AI has dodged with the player's hero, and the player's own machine only knows the position before that.</summary>
    [Fact]
    public void WhoComesBackSeesHisHeroWhereHeIs()
    {
        using var battle = new TestBattle(dedicated: true);
        var anna = battle.Join();
        // The server's copy is looked up while she is still in the battle and kept, because it
        // outlives her leaving.
        var onServer = TestBattle.On(battle.Server, TestBattle.Hero(anna))!;
        anna.LeaveBattle();
        anna.RunUntilScreen<UIMainScreen>();
        battle.RunUntil(() => onServer.ControlledByAI);
        // There is no waiting for her to play yet, as the loop below has to run while she is still
        // joining.
        anna.Join();
        while (onServer.ControlledByAI)
        {
            battle.Server.Run(() =>
            {
                // Stamina is filled up before each attempt, so that a lack of it cannot stop the
                // dodging. The direction depends on the side of z = 0, which turns the hero back
                // instead of sending it ever farther away.
                onServer.UnitNetworkState.Stamina = onServer.UnitNetworkState.MaxStamina;
                onServer.TryExecuteUnitAction(UnitActionTypes.Dodge, onServer.Position.Z > 0 ? 180 : 0);
            });
            battle.Net.Tick();
        }

        battle.RunUntil(() => anna.IsPlaying);
        battle.Run(0.5);
        // An action state must exist and be finished: the last dodge may not hang on after the
        // change of control. Her hero is looked up again below because she has joined anew.
        Assert.True(onServer.UnitActionState is { InProcess: false });
        Assert.InRange(Vector3.Distance(TestBattle.Hero(anna).Position, onServer.Position), 0, 0.1f);
    }
}
