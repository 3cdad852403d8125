/*
 * Plays short survival battles against robots that do nothing, so that only the tests decide who
 * falls and when. Each test gets its own instance and thus its own battle from Waves, which
 * Dispose ends. Kill sets health to 0 on the server, the battle then runs until the next state is
 * reached, and the checks compare SurvivalModeState on the server with what joined clients and
 * their screens show.
 */
namespace Vortane.Tests;

public sealed class WaveTests : IDisposable
{
    private readonly TestBattle _battle = new(content: Waves());
    private readonly SurvivalModeState _state;
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _units;

    public WaveTests()
    {
        _state = _battle.Services.Resolve<SurvivalModeState>();
        _units = _battle.Services.Resolve<IReadOnlyObjectCollection<uint, UnitNetwork>>();
    }

    /// <summary>
    /// Evaluated anew at each use, so it gives the robots alive at that moment, the boss and its
    /// helpers included.
    /// </summary>
    private IEnumerable<UnitNetwork> Robots => _units.Values.Where(unit => unit.UnitType == BattleUnitType.Bot && !unit.IsDestroyedOrDead);

    private SurvivalWaveState Wave => _state.Wave;

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void ABattleIsWonWaveByWave()
    {
        var late = _battle.Join();
        // This is the client's copy of the state, so the dead count and the result checked through
        // it have travelled over the network.
        var seen = late.World.Scenes.Single<SurvivalModeState>();
        var result = BattleModeResult.None;
        seen.Completed += (_, how, _) => result = how;

        _battle.RunUntil(() => Robots.Count() == 5);
        _battle.Run(1);
        Assert.All(Robots, robot => Assert.Equal(2, robot.UnitNetworkState.HeroLevel));
        // One second has passed since the five came, and the two of the second part are still
        // missing.
        Assert.True(Robots.Count() == 5, "the second part of the wave waits until enough of the first one is beaten");
        Kill(Robots.Take(4));
        // One survivor of the first part and the two of the second make three.
        _battle.RunUntil(() => Robots.Count() == 3);
        Assert.Equal(4, seen.Wave.DeadUnitsCount);
        Kill(Robots);

        _battle.RunUntil(() => Wave.Index == 1 && Robots.Any());
        var boss = Robots.Single();
        // Called once while the boss lives and once more after its last phase, with two helpers
        // each time.
        CallHelpers(boss);
        Kill([boss]);
        _battle.Run(3);
        Assert.True(boss.Exists() && !boss.IsDestroyedOrDead && Wave.DeadUnitsCount == 0, "the boss has a phase left");
        Kill([boss]);
        CallHelpers(boss);
        _battle.Run(3);
        // Two helpers stand and not four, so one of the two calls has brought none. Only the boss
        // counts as dead, and the wave does not go on while the helpers live.
        Assert.Equal((2, 1, SurvivalWaveStatus.Spawning), (Robots.Count(), Wave.DeadUnitsCount, Wave.Status));
        var host = _battle.Server.World.Container;
        // The failure and both expected messages have to be set before the last robots fall: the
        // third wave is empty, so the battle then runs to its end without another kill.
        host.Resolve<ServiceLine>().FailureOf = _ => new IOException("The disk is full.");
        _battle.Server.ExpectError("The disk is full.");
        _battle.Server.ExpectError("An exception occured while syncing data");
        Kill(Robots);

        _battle.RunUntil(() => result != BattleModeResult.None);
        Assert.Equal(BattleModeResult.Win, result);
        Assert.True(host.Resolve<CampaignProgressSyncService>().IsSyncing, "what could not be written at the battle's end is written later");
        Assert.All(_units.Values, hero => Assert.Equal(3 * 15, hero.UnitNetworkState.BattlePoints.Total));
    }

    [Fact]
    public void ABattleIsLostWhenAllHeroesHaveFallen()
    {
        _battle.RunUntil(() => Robots.Any());
        // Collected before anyone falls, so the same heroes can be used for both kills; those
        // already fallen are simply set to 0 again.
        var heroes = _units.Values.Where(unit => unit.UnitType == BattleUnitType.Player).ToArray();
        Kill(heroes.Skip(1));
        _battle.Run(1);
        // One hero still stands, and that is enough for the battle to go on.
        Assert.Equal(BattleModeStatus.Running, _state.Status);
        Kill(heroes);
        _battle.RunUntil(() => _state.Status == BattleModeStatus.Completed);
        Assert.Equal((BattleModeResult.Fail, 0), (_state.Result, Wave.Index));

        // Players who join now only see the result.
        var late = _battle.Join();
        _battle.Run(2);
        Assert.Equal(0, late.World.Scenes.Single<UISurvivalModePanel>().WaveProgress.SceneObject.Get<CanvasGroup>()!.Alpha);
        Assert.All(late.World.Scenes.All<SurvivalWaveSpawner>().SelectMany(gate => gate.SceneObject.GetAllBelow<SpriteRenderer>()), floor => Assert.Equal(0, floor.Color.A));
    }

    [Fact]
    public void WhoJoinsLateSeesWhereTheBattleStands()
    {
        _battle.RunUntil(() => Robots.Count() == 5);
        Kill(Robots.Take(4));
        _battle.RunUntil(() => Robots.Count() == 3);
        var late = _battle.Join();
        _battle.Run(1);
        foreach (var game in new[] { _battle.Server, late })
        {
            var panel = game.World.Scenes.Single<UISurvivalModePanel>();
            Assert.Equal((0, 0, 1), (AlphaOf(panel.MatchmakingTimer), AlphaOf(panel.WaveTimer), AlphaOf(panel.WaveProgress)));
            // First wave of three, with 4 beaten of 7: the total covers both parts, 5 and 2,
            // although they come one after the other.
            Assert.Equal("Wave 1 / 3 4/7", string.Join(' ', panel.WaveProgress.SceneObject.GetAllBelow<Text>().Select(text => text.Content)));
            // Gates only show a pointer before the robots come.
            Assert.Equal(["Gone", "Gone"], game.World.Scenes.All<UIPointer>().Where(pointer => pointer.Type == UIPointerType.Spawner && pointer.SceneObject.ActiveInScene).Select(pointer => pointer.Get<Animator>()!.StateOf()));
            Assert.NotEqual("00:00", game.World.Scenes.Single<UIMissionTimer>().SceneObject.GetAllBelow<Text>().Single().Content);
        }

        Kill(Robots);
        _battle.RunUntil(() => Wave.Index == 1 && Robots.Any());
        _battle.Run(1);
        var bars = new[] { _battle.Server, late }.Select(game => game.World.Scenes.Single<UIBossPhasesMediator>()).ToArray();
        Assert.All(bars, bar => Assert.Equal(1, HealthOn(bar)));
        Kill(Robots);
        _battle.Run(1);
        // The first kill only ends a phase, so the bar is partly filled. A missing bar is read as
        // 0, which lies outside the range and fails.
        Assert.All(bars, bar => Assert.InRange(HealthOn(bar) ?? 0, 0.2f, 0.8f));
        Kill(Robots);
        _battle.Run(1);
        Assert.All(bars, bar => Assert.Null(HealthOn(bar)));

        static float AlphaOf(SceneComponent widget) => widget.SceneObject.Get<CanvasGroup>()!.Alpha;

        // Null means that no slider is there at all, which differs from an empty one; more than
        // one slider would throw.
        static float? HealthOn(UIBossPhasesMediator bar) => bar.SceneObject.GetAllBelow<Slider>().SingleOrDefault()?.Value;
    }

    /// <summary>
    /// The spawning is started and not awaited, so the battle has to run for a while before the
    /// helpers can be counted.
    /// </summary>
    private void CallHelpers(UnitNetwork boss) => _battle.Server.Run(() =>
        _battle.Services.Resolve<ImpactSpawnAffectSpawnerMediator>().SpawnAsync(
            _battle.Server.World.Content.LoadNow<SurvivalModeBossImpactAffectSpawnConfig>("configs/summons/idlers"), boss, boss, default, default).Forget());

    private void Kill(IEnumerable<UnitNetwork> units) => _battle.Server.Run(() =>
    {
        // Robots is a query that leaves out the dead, so the victims are copied before the first
        // health changes.
        foreach (var unit in units.ToArray())
            unit.UnitNetworkState.Health = 0;
    });

    /// <summary>Short waves of robots that do nothing: a normal one, one with a two-phase boss, and an empty one.</summary>
    private static Content Waves()
    {
        // Shared by the three unit configs below. Their strings start with two dollar signs, so
        // single braces stay JSON and only double ones insert this text.
        const string Idle = """
            "view": "battle/units/picker", "viewConfig": "battle/bodies/robot", "unitAIConfig": "configs/ai/idle", "unitActionRoster": "configs/actions/light-robots"
            """;
        // The first wave brings 5 and then 2 robots through gates A and B, the second only the
        // boss, which turns into giant-2 once its health falls to half, and the third has a part
        // without robots. The counts, the gate pointers and the level 2 expected in the tests come
        // from here.
        var content = GameContent.OpenAtOnce(new ContentTexts
        {
            ["configs/ai/idle.json"] = """{ "type": "UnitAIConfig" }""",
            ["configs/units/idler.json"] = $$"""{ "type": "UnitConfig", "id": "idler", "botType": "Melee", {{Idle}}, "health": 1000000 }""",
            ["configs/units/giant.json"] = $$"""{ "type": "UnitConfig", "id": "giant", {{Idle}}, "health": 1000000, "isBoss": true, "unitPhaseConfig": "configs/phases/giant" }""",
            ["configs/units/giant-2.json"] = $$"""{ "type": "UnitConfig", "id": "giant-2", {{Idle}}, "health": 1000000, "isBoss": true }""",
            ["configs/phases/giant.json"] = """{ "type": "UnitPhaseConfig", "applyConditions": { "currentHealthRatio": 0.5 }, "unitConfig": "configs/units/giant-2" }""",
            ["configs/summons/idlers.json"] = """
                { "type": "SurvivalModeBossImpactAffectSpawnConfig", "groups": [{ "spawnable": "configs/units/idler", "count": 2 }] }
                """,
            ["configs/progressions/second.json"] = """
                { "type": "BotProgressionPatternConfig", "blocks": [{ "actions": [{ "levelUpType": "All", "levelsCount": 2 }] }] }
                """,
            ["configs/waves/rust-harbour.json"] = """
                {
                  "type": "SurvivalModeConfig", "enemyProgressionConfig": "configs/progressions/second",
                  "waves": [
                    { "spawners": ["A", "B"], "subwaves": [
                      { "spawnableGroups": [{ "spawnable": "configs/units/idler", "count": 5 }] },
                      { "spawnableGroups": [{ "spawnable": "configs/units/idler", "count": 2 }] }] },
                    { "spawners": ["C"], "isBoss": true, "boss": "configs/units/giant" },
                    { "spawners": ["C"], "subwaves": [{}] }
                  ]
                }
                """,
        });
        return content;
    }
}
