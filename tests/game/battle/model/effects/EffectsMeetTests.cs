namespace Vortane.Tests;

/// <summary>When several units affect one robot, their effects don't end each other's.</summary>
public sealed class EffectsMeetTests : IDisposable
{
    private readonly TestBattle _battle = new(content: UnitContent.All);

    public void Dispose() => _battle.Dispose();

    /// <summary>Two effects of the same kind, the second 0.2 s after the first.</summary>
    /// <param name="after">Seconds from the second one's end.</param>
    [Theory]
    [InlineData("soot lies over tea only while it lasts", "sticky", "soot", -1, "soot")]
    [InlineData("soot lies over tea only while it lasts", "sticky", "soot", 0.3, "sticky")]
    [InlineData("a short stun ends no long one", "stunned-2", "stunned", 0.3, "stunned-2")]
    [InlineData("what ran out meanwhile stays away", "stunned", "stunned-2", 0.3, "")]
    [InlineData("what ran out meanwhile stays away", "sticky", "sticky-2", 0.3, "")]
    public void TheNewestCountsAndTheOtherComesBack(string why, string first, string second, double after, string left)
    {
        var robot = _battle.Spawn("dummy", new(0, 0, 4));
        Give(robot, first);
        _battle.Run(0.2);
        Give(robot, second);
        _battle.Run(DurationOf(second) + after);
        Assert.True(left == EffectsOf(robot), $"{why}: {EffectsOf(robot)}");
        Assert.Equal(left.StartsWith("stunned", StringComparison.Ordinal), robot.CurrentBehaviourState == BehaviourState.Stun);
    }

    /// <summary>
    /// Two heroes cast the same ability, the second 3 s later: its effect lasts to its own end, also if the first hero
    /// falls.
    /// </summary>
    [Theory]
    [InlineData("imke", 0, "sticky")]
    [InlineData("imke", 1, "buddies-two")]
    [InlineData("boje", 1, "over-here")]
    public void TheSecondHeroGivesItStill(string hero, int ability, string effect)
    {
        var first = _battle.Spawn(hero, new(0, 0, 4), BattleUnitType.Player);
        var second = _battle.Spawn(hero, new(2, 0, 4), BattleUnitType.Player);
        var robot = _battle.Spawn("dummy", new(1, 0, 6));
        var target = effect == "buddies-two" ? second : robot;
        Cast(first, ability);
        _battle.Run(3);
        Cast(second, ability);
        _battle.Run(0.5);
        if (effect == "over-here")
        {
            _battle.Server.Run(() => _battle.Services.Resolve<IDamageService>().KillInstantly(robot, first));
            _battle.Run(0.1);
            Assert.Equal(second, robot.UnitNetworkEffects.Params.AgroTarget);
        }

        _battle.Run(DurationOf(effect) - 3);
        Assert.Contains(effect, EffectsOf(target));
        _battle.Run(3);
        Assert.DoesNotContain(effect, EffectsOf(target));
    }

    /// <summary>Shots give two kinds of fire in turn. Each replaces the other and does damage when the other one would have.</summary>
    [Fact]
    public void FiresKeepTheirBeat()
    {
        var robot = _battle.Spawn("dummy", new(0, 0, 4));
        for (var i = 0; i < 30; i++)
        {
            Give(robot, i % 2 == 0 ? "burning" : "burning-2");
            _battle.Run(0.1);
        }

        Assert.InRange(1000 - robot.UnitNetworkState.Health, 60, 120);
    }

    /// <summary>After death or a detonation, effects that were replaced don't come back.</summary>
    [Theory]
    [InlineData(true, "")]
    [InlineData(false, "soot")]
    public void DeathAndBurstingEndAll(bool dies, string left)
    {
        var gesa = _battle.Spawn("gesa", new(0, 0, 0), BattleUnitType.Player);
        var robot = _battle.Spawn("dummy", new(0, 0, 4));
        Give(robot, "burning-2");
        Give(robot, "burning");
        if (dies)
            _battle.Server.Run(() => _battle.Services.Resolve<IDamageService>().KillInstantly(gesa, robot));
        else
            _battle.Server.Run(() => ((IServerImpactModelRoster)gesa.ImpactRoster!).Ultimate.Execute());
        _battle.Run(1.3);
        Assert.Equal(left, EffectsOf(robot));
    }

    private static float DurationOf(string effect) => GameContent.All.LoadNow<UnitEffectConfig>("configs/effects/" + effect).Duration;

    private static string EffectsOf(UnitNetwork unit) => string.Join(' ', unit.UnitNetworkEffects.States.Select(state => state.Config!.Id));

    private void Cast(UnitNetwork unit, int ability) =>
        _battle.Server.Run(() => ((IServerImpactModelRoster)unit.ImpactRoster!).Abilities[ability].Execute());

    private void Give(UnitNetwork unit, string effect) => _battle.Server.Run(() =>
    {
        var config = _battle.Services.Resolve<IConfigCollection<UnitEffectConfig>>()[effect];
        unit.ServerAddUnitEffect(_battle.Services.Resolve<UnitEffectStateFactory>().Create(config, unit.Identity));
    });
}
