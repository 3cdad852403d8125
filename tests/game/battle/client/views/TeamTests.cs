/*
 * Plays battles with several joined games and compares what each of them knows about the same
 * hero. TestBattle.Hero gives a game's own hero and TestBattle.On finds that unit's copy in
 * another game; health and positions are changed on the server's copy, then time runs and the
 * clients' copies are read. Three tests follow the progress of helping up a fallen hero, also with
 * a late joiner, a cut connection and lost packets. The last one counts how often an emotion
 * arrives.
 */
namespace Vortane.Tests;

/// <summary>What heroes do for each other, seen from several machines.</summary>
public sealed class TeamTests
{
    [Theory]
    [InlineData("a friend stands by", 1, true)]
    [InlineData("he is too far away", 9, false)]
    public void AFallenHeroIsHelpedUp(string why, float distance, bool rises)
    {
        using var battle = new TestBattle(dedicated: true);
        var (fallen, friend) = (battle.Join(), battle.Join());
        // The joined games hold copies of their own; the fall and the move must be made on the
        // server's.
        var hero = TestBattle.On(battle.Server, TestBattle.Hero(fallen))!;
        var helper = TestBattle.On(battle.Server, TestBattle.Hero(friend))!;
        battle.Server.Run(() =>
        {
            // The helper is moved in the same step as the fall, so the distance applies from the
            // beginning.
            helper.UnitMovement.ResetMovement(hero.Position + Vector3.UnitX * distance, Vector3.Zero);
            hero.UnitNetworkState.Health = 0;
        });
        battle.Run(3);
        var seen = TestBattle.On(friend, hero)!;
        // After 3 seconds the help must be past half but not complete, or the latecomer would find
        // nothing left to join. Too far away, it must not have begun at all.
        Assert.True(rises ? seen.ReanimationMechanic.Progress.Ratio is > 0.5f and < 1 : seen.ReanimationMechanic.Progress.Ratio == 0, why);
        Assert.True(seen.View!.ReanimationBar!.SceneObject.Active);
        // Whoever joins appears beside the fallen hero, and helps.
        var latecomer = battle.Join();
        battle.Run(0.3);
        Assert.All([friend, latecomer], game => Assert.Equal(
            hero.ReanimationMechanic.Progress.Ratio, TestBattle.On(game, hero)!.ReanimationMechanic.Progress.Ratio, 0.04f));
        battle.Run(2);
        // By now 5.3 seconds have passed since the fall. A hero who was helped up has about 0.4 of
        // the full health.
        Assert.Equal(rises ? 0.4f : 0, hero.UnitNetworkState.Health / hero.UnitNetworkState.MaxHealth, 0.1f);
        Assert.Equal(!rises, seen.UnitNetworkState.IsDead);
    }

    /// <summary>The friend's machine stands still for a moment and counts nothing meanwhile.</summary>
    [Fact]
    public void AfterAnInterruptionFriendsSeeHowFarAFallenHeroIs()
    {
        using var battle = new TestBattle(dedicated: true);
        var (fallen, friend) = (battle.Join(), battle.Join());
        var hero = TestBattle.On(battle.Server, TestBattle.Hero(fallen))!;
        var helper = TestBattle.On(battle.Server, TestBattle.Hero(friend))!;
        battle.Server.Run(() =>
        {
            helper.UnitMovement.ResetMovement(hero.Position + Vector3.UnitX, Vector3.Zero);
            hero.UnitNetworkState.Health = 0;
        });
        battle.Run(1);
        friend.Peer.IsCutOff = true;
        // The fallen hero's progress goes on at the server while the friend is cut off; 0.3
        // seconds after the return the two values must nearly agree again.
        battle.Run(1.5);
        friend.Peer.IsCutOff = false;
        battle.Run(0.3);
        Assert.Equal(hero.ReanimationMechanic.Progress.Ratio, TestBattle.On(friend, hero)!.ReanimationMechanic.Progress.Ratio, 0.15f);
    }

    /// <summary>Two friends help. Packets are lost, so the server's news come late.</summary>
    [Fact]
    public void TheProgressOfAFallenHeroDoesNotJumpBack()
    {
        using var battle = new TestBattle(dedicated: true);
        var (fallen, friend, other) = (battle.Join(), battle.Join(), battle.Join());
        // The delay is set after all three have joined, so it doesn't affect the joining.
        battle.Net.Wire.Delay = 0.06;
        var hero = TestBattle.On(battle.Server, TestBattle.Hero(fallen))!;
        battle.Server.Run(() =>
        {
            foreach (var game in new[] { friend, other })
                TestBattle.On(battle.Server, TestBattle.Hero(game))!.UnitMovement.ResetMovement(hero.Position + Vector3.UnitX, Vector3.Zero);
            hero.UnitNetworkState.Health = 0;
        });
        battle.Run(0.5);
        // The object is fetched once and read again in each tick, so the loop sees the friend's
        // own progress as it changes.
        var progress = TestBattle.On(friend, hero)!.ReanimationMechanic.Progress;
        for (var (tick, last) = (0, progress.Ratio); tick < 40; tick++)
        {
            // For 12 ticks every packet is lost, and for the other 28 none. The friend's game is
            // thus alone with its own progress first and then receives the server's.
            battle.Net.Wire.Loss = tick < 12 ? 1 : 0;
            battle.Net.Tick();
            // Standing still is allowed; going back is not, not even by a little.
            Assert.True(progress.Ratio >= last, $"{last:0.00}, then {progress.Ratio:0.00}");
            last = progress.Ratio;
        }
    }

    [Fact]
    public void EverybodySeesAnEmotionOnce()
    {
        // This server isn't dedicated, so it has a hero and hears emotions too: three listeners in
        // all.
        using var battle = new TestBattle();
        var (sender, other) = (battle.Join(), battle.Join());
        battle.Run(1);
        var hero = TestBattle.Hero(sender);
        var heard = new Dictionary<TestGame, int>();
        foreach (var game in new[] { battle.Server, sender, other })
        {
            heard[game] = 0;
            // An emotion under the sender's id adds 1 and one under another id adds 100. A total
            // of 1 therefore proves one right emotion and no wrong one.
            game.Run(() => TestBattle.On(game, hero)!.Emotion.ApplyEmotion += (netId, _) => heard[game] += netId == hero.NetId ? 1 : 100);
        }

        sender.Run(() => sender.World.Scenes.Single<PlayerInput>().InvokeEmotion(0));
        battle.Run(0.5);
        Assert.Equal([1, 1, 1], heard.Values);
        // No player can speak for another one.
        sender.Run(() => hero.Emotion.CmdOnEmotion(TestBattle.Hero(other).NetId, hero.UnitEmotionRoster!.EmotionConfigs[0]));
        // The totals must not change: the refused call would have added 100 where it was heard
        // under the other hero's id, or 1 under the sender's.
        battle.Run(0.5);
        Assert.Equal([1, 1, 1], heard.Values);
    }
}
