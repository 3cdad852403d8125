/*
 * Plays dodges and reloads through UnitNetworkInput and checks that the machines agree on them.
 * The tests with a dedicated server compare a unit's copies on server and clients: they count
 * ActionBegun on a copy while the wire's delay changes, so that requests or messages arrive late,
 * together or during another dodge. The others run on the server alone and check what a dodge
 * costs, what forbids it and how it interrupts a reload. Inputs and state changes go through Run
 * of the peer that owns them, and battle.Run then lets time pass.
 */
namespace Vortane.Tests;

public sealed class UnitActionTests
{
    /// <summary>
    /// The player's own dodge begins at once. The server's message about it arrives long after its end, and must not
    /// start another one.
    /// </summary>
    [Fact]
    public void DodgeOverASlowLineIsOneDodge()
    {
        using var battle = new TestBattle(dedicated: true);
        var (anna, ben) = (battle.Join(), battle.Join());
        battle.Net.Wire.Delay = 0.4;
        battle.Run(1);
        var hero = TestBattle.Hero(anna);
        var sides = new[] { hero, TestBattle.On(battle.Server, hero)!, TestBattle.On(ben, hero)! };
        var begun = new int[3];
        for (var i = 0; i < 3; i++)
        {
            // The lambda needs a copy of its own: the loop has one i, which is 3 by the time the
            // events come, past the end of begun.
            var side = i;
            // Another action adds 100, so it can't pass for a dodge in the sums.
            sides[i].UnitActionState.ActionBegun += action => begun[side] += action.Type == UnitActionTypes.Dodge ? 1 : 100;
        }

        var start = hero.Position;
        anna.Run(hero.UnitNetworkInput.ExecuteDodge);
        Assert.Equal([1, 0, 0], begun);
        battle.Run(0.1);
        // The player has turned in the meantime and dodges again.
        anna.Run(() =>
        {
            hero.UnitNetworkInput.YRotation += 90;
            hero.UnitNetworkInput.ExecuteDodge();
        });
        battle.Run(0.2);
        // Only 0.3 s have passed, less than the wire's delay of 0.4, so the player's machine has
        // moved the hero without waiting for an answer.
        Assert.True(Vector3.Distance(start, hero.Position) > 2);
        battle.Run(3);
        // The request made 0.1 s into the dodge has started nothing, neither here nor on the
        // server.
        Assert.Equal([1, 1, 1], begun);
        Assert.All(sides, side => Assert.True(Vector3.Distance(side.Position, hero.Position) < 0.1f, $"{side.Position}, not {hero.Position}"));
        Assert.False(hero.UnitActionState.InProcess);
    }

    /// <summary>The connection has delayed the first dodge. The second arrives while the first still runs on the server.</summary>
    [Fact]
    public void DodgesThatArriveTogetherAreDodgedOneAfterTheOther()
    {
        using var battle = new TestBattle(dedicated: true);
        var player = battle.Join();
        var hero = TestBattle.Hero(player);
        var served = TestBattle.On(battle.Server, hero)!;
        battle.Run(1);
        var (begun, seen) = (0, 0);
        served.UnitActionState.ActionBegun += _ => begun++;
        hero.UnitActionState.ActionBegun += _ => seen++;
        battle.Net.Wire.Delay = 0.5;
        player.Run(hero.UnitNetworkInput.ExecuteDodge);
        battle.RunUntil(() => !hero.UnitActionState.InProcess);
        // The first request has left with a delay of 0.5 s. The second gets the short one and so
        // catches up with it.
        battle.Net.Wire.Delay = 0.05;
        player.Run(() =>
        {
            hero.UnitNetworkInput.YRotation += 180;
            hero.UnitNetworkInput.ExecuteDodge();
        });
        battle.Run(3);
        // The player's dodges begin at once on its own machine, so 2 also means that the server's
        // messages have started no third.
        Assert.Equal((2, 2), (begun, seen));
        Assert.InRange(Vector3.Distance(served.Position, hero.Position), 0, 0.1f);
    }

    /// <summary>
    /// Two dodges arrive together, and a third one when the first ends. If it overtook the second, the player's machine would take
    /// the second for a new one.
    /// </summary>
    [Fact]
    public void DodgesAreDodgedInTheirOrder()
    {
        using var battle = new TestBattle(dedicated: true);
        var player = battle.Join();
        var hero = TestBattle.Hero(player);
        var served = TestBattle.On(battle.Server, hero)!;
        battle.Net.Wire.Delay = 0.05;
        var seen = 0;
        hero.UnitActionState.ActionBegun += _ => seen++;
        // The third dodge comes one tick later in each round, 15 to 24 ticks after the line is
        // back, to sweep over the moment when the first one ends on the server.
        for (var ticks = 15; ticks < 25; ticks++)
        {
            // Refilled on the server, so that no dodge of the round is refused for lack of
            // stamina. The second that follows also lets earlier messages arrive before seen is
            // reset.
            battle.Server.Run(() => served.UnitNetworkState.Stamina = 100);
            battle.Run(1);
            seen = 0;
            // The player's machine dodges twice on its own meanwhile; the server gets both
            // requests only when the line is back.
            battle.Server.Peer.IsCutOff = true;
            Dodge();
            Dodge();
            battle.Server.Peer.IsCutOff = false;
            battle.Net.RunTicks(ticks);
            Dodge();
            battle.Run(2);
            Assert.Equal(3, seen);
        }

        void Dodge()
        {
            player.Run(() =>
            {
                hero.UnitNetworkInput.YRotation += 100;
                hero.UnitNetworkInput.ExecuteDodge();
            });
            // Gives the player's own dodge time to end, since a request during a dodge begins
            // none.
            battle.Run(0.4);
        }
    }

    /// <summary>A watching client is told of the second dodge while it still shows the first.</summary>
    [Fact]
    public void DodgeRightAfterADodgeIsSeenToo()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var unit = battle.Spawn("dummy", new(0, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, unit)?.View is not null);
        var begun = 0;
        TestBattle.On(client, unit)!.UnitActionState.ActionBegun += _ => begun++;

        battle.Net.Wire.Delay = 0.2;
        battle.Server.Run(unit.UnitNetworkInput.ExecuteDodge);
        battle.RunUntil(() => !unit.UnitActionState.InProcess);
        // If a dodge takes D seconds, the client shows the end of the first at about D + 0.2 but
        // hears of the second at about D + 0.1.
        battle.Net.Wire.Delay = 0.1;
        battle.Server.Run(() =>
        {
            // The first dodge has taken 30, and the 20 left of 50 wouldn't pay for another.
            unit.UnitNetworkState.Stamina = 50;
            unit.UnitNetworkInput.ExecuteDodge();
        });
        battle.Run(1);
        Assert.Equal(2, begun);
        Assert.True(Vector3.Distance(unit.Position, TestBattle.On(client, unit)!.Position) < 0.1f);
    }

    /// <summary>The dodge costs 30 of 50.</summary>
    [Theory]
    [InlineData("rested", 50, BehaviourState.None, 20f)]
    [InlineData("just enough", 30, BehaviourState.None, 0f)]
    [InlineData("too tired", 29.9f, BehaviourState.None, null)]
    [InlineData("stunned", 50, BehaviourState.Stun, null)]
    [InlineData("knocked out", 50, BehaviourState.Dead, null)]
    public void DodgeNeedsStamina(string how, float stamina, BehaviourState state, float? left)
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var unit = battle.Spawn("dummy", new(0, 0, 4));
        battle.Server.Run(() =>
        {
            unit.UnitNetworkState.Stamina = stamina;
            // Death is brought about through Health, the other states are set directly.
            if (state == BehaviourState.Dead)
                unit.UnitNetworkState.Health = 0;
            else
                unit.UnitNetworkState.BehaviourState = state;
            unit.UnitNetworkInput.ExecuteDodge();
        });
        Assert.True(unit.UnitActionState.InProcess == left is not null, how);
        // No battle time has passed, so the numbers are exact: 50 leaves 20, 30 leaves 0, and a
        // refused dodge costs nothing.
        Assert.Equal(left ?? stamina, unit.UnitNetworkState.Stamina);
        // A dodging hero can't be hit, and can't dodge again until the end.
        Assert.Equal(left is not null, unit.DamageImmunity);
        battle.Server.Run(unit.UnitNetworkInput.ExecuteDodge);
        Assert.Equal(left ?? stamina, unit.UnitNetworkState.Stamina);
    }

    /// <summary>Reloading takes 1.6 s. A dodge interrupts it, and it continues afterwards.</summary>
    [Fact]
    public void ReloadGoesOnAfterADodge()
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        var (state, input) = (hero.UnitNetworkState, hero.UnitNetworkInput);
        battle.Run(0.1);
        // With a full magazine the request is ignored.
        battle.Server.Run(input.ExecuteReloading);
        Assert.Equal(BehaviourState.None, state.BehaviourState);
        battle.Server.Run(() =>
        {
            state.PatronsCount = 2;
            input.ExecuteReloading();
        });
        Assert.Equal(BehaviourState.Reload, state.BehaviourState);
        battle.Run(1);
        battle.Server.Run(input.ExecuteDodge);
        Assert.Equal(BehaviourState.None, state.BehaviourState);
        // Nobody asks again; the reload resumes by itself after the dodge. 1 s of 1.6 was done, so
        // 0.6 are left: after 0.5 the magazine still holds 2, after 0.7 it is full. Starting over
        // would take the whole 1.6 s.
        battle.RunUntil(() => state.BehaviourState == BehaviourState.Reload);
        battle.Run(0.5);
        Assert.Equal(2, state.PatronsCount);
        battle.Run(0.2);
        Assert.Equal((state.MaxPatrons, BehaviourState.None), (state.PatronsCount, state.BehaviourState));
        // The next one takes its full time.
        Assert.Equal(state.RangeWeapon!.ReloadSeconds, state.ReloadLeft);
    }
}
