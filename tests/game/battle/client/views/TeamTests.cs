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
        var hero = TestBattle.On(battle.Server, TestBattle.Hero(fallen))!;
        var helper = TestBattle.On(battle.Server, TestBattle.Hero(friend))!;
        battle.Server.Run(() =>
        {
            helper.UnitMovement.ResetMovement(hero.Position + Vector3.UnitX * distance, Vector3.Zero);
            hero.UnitNetworkState.Health = 0;
        });
        battle.Run(3);
        var seen = TestBattle.On(friend, hero)!;
        Assert.True(rises ? seen.ReanimationMechanic.Progress.Ratio is > 0.5f and < 1 : seen.ReanimationMechanic.Progress.Ratio == 0, why);
        Assert.True(seen.View!.ReanimationBar!.SceneObject.Active);
        // Whoever joins appears beside the fallen hero, and helps.
        var latecomer = battle.Join();
        battle.Run(0.3);
        Assert.All([friend, latecomer], game => Assert.Equal(
            hero.ReanimationMechanic.Progress.Ratio, TestBattle.On(game, hero)!.ReanimationMechanic.Progress.Ratio, 0.04f));
        battle.Run(2);
        Assert.Equal(rises ? 0.4f : 0, hero.UnitNetworkState.Health / hero.UnitNetworkState.MaxHealth, 0.1f);
        Assert.Equal(!rises, seen.UnitNetworkState.IsDead);
    }

    [Fact]
    public void EverybodySeesAnEmotionOnce()
    {
        using var battle = new TestBattle();
        var (sender, other) = (battle.Join(), battle.Join());
        battle.Run(1);
        var hero = TestBattle.Hero(sender);
        var heard = new Dictionary<TestGame, int>();
        foreach (var game in new[] { battle.Server, sender, other })
        {
            heard[game] = 0;
            game.Run(() => TestBattle.On(game, hero)!.Emotion.ApplyEmotion += (netId, _) => heard[game] += netId == hero.NetId ? 1 : 100);
        }

        sender.Run(() => sender.World.Scenes.Single<PlayerInput>().InvokeEmotion(0));
        battle.Run(0.5);
        Assert.Equal([1, 1, 1], heard.Values);
        // No player can speak for another one.
        sender.Run(() => hero.Emotion.CmdOnEmotion(TestBattle.Hero(other).NetId, hero.UnitEmotionRoster!.EmotionConfigs[0]));
        battle.Run(0.5);
        Assert.Equal([1, 1, 1], heard.Values);
    }
}
