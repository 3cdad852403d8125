/*
 * Casts an ability written as JSON in the test itself and checks health, events and cooldowns
 * afterwards. Battle puts that JSON into a config which the unit "caster" has as its ability 0,
 * while "dummy" has none. Tests spawn units, let the battle run a moment, give orders inside
 * Server.Run and let time pass again before they look. Both units have 1000 health, so the
 * expected numbers are what is left after the damage.
 */
namespace Vortane.Tests.Battle;

/// <summary>Abilities in a running battle: a robot casts, and dummies stand round it.</summary>
public sealed class CastingTests
{
    /// <summary>
    /// Only living bots are targets. A caster spawned as a player is therefore not hurt by its own
    /// effect.
    /// </summary>
    private const string Bots = """{ "filterParams": { "unitTypeSelector": ["Bot"], "propertiesSelector": [{ "property": "IsDead", "condition": ["False"] }] } }""";
    /// <summary>
    /// Limits an effect to one hit per target, which keeps the expected health exact.
    /// </summary>
    private const string Once = "\"repeatsPerTarget\": { \"exactCount\": 1 }";

    /// <summary>The targets hurt by an effect; the dummies are 3 m ahead, 6 m ahead and 3 m behind.</summary>
    [Theory]
    [InlineData("all round", """ "detectionData": { "type": "AutoAimInPoint" } """, """ "type": "Radius", "value1": 4 """, "near behind")]
    [InlineData("the nearest of all", """ "detectionData": { "type": "AutoAimInSector", "value1": 9, "value2": 90, "maxTargets": 1 } """, """ "type": "Radius", "value1": 1 """, "near")]
    [InlineData("ahead, wherever the caster stands", """ "detectionData": { "type": "AutoAimInPoint" } """, """ "type": "Sector", "value1": 9, "value2": 60 """, "near far")]
    [InlineData("a stripe ahead", """ "detectionData": { "type": "AutoAimInPoint" } """, """ "type": "Rect", "value1": 2, "value2": 4, "offset": [0, 0, 6] """, "far")]
    [InlineData("whom no wall hides", """ "detectionData": { "type": "AutoAimInRadius", "value1": 9, "maxTargets": 9, "enableRaycast": true, "raycastData": { "originOffset": [0, 1, 0], "targetOffset": [0, 1, 0] } } """, """ "type": "Radius", "value1": 1 """, "behind")]
    public void EffectsReachTheirArea(string what, string target, string area, string expected)
    {
        // With two dollar signs, only double braces insert a value; single ones stay part of the
        // JSON.
        using var battle = Battle($$"""
            "castData": { "duration": 0.3 }, "effects": [{ "id": "hit", "target": { "type": "Filtered", "filterData": {{Bots}}, {{target}} }, "area": { {{area}} },
              "affectData": [{ "type": "Stat", "health": -50, {{Once}} }] }]
            """);
        var caster = battle.Spawn("caster", new(-4, 0, 4), BattleUnitType.Player);
        // Ahead is along Z: the dummies stand at 7, 10 and 1, the caster at 4. A radius of 4 m
        // round the caster thus holds "near" and "behind", but not "far", at 6 m.
        var dummies = new[] { ("near", 3), ("far", 6), ("behind", -3) }.ToDictionary(at => at.Item1, at => battle.Spawn("dummy", new(-4, 0, 4 + at.Item2)));
        if (what == "whom no wall hides")
        {
            battle.Server.Run(() =>
            {
                var wall = new SceneObject(battle.Server.World, "wall").Add<BoxCollider>();
                // The wall stands 1.5 m ahead of the caster, between it and both dummies in front.
                // Its centre is on the ground, so it reaches 2 m up and blocks the rays, which run
                // at 1 m.
                wall.Size = new(4, 4, 0.1f);
                wall.Transform.Position = new(-4, 0, 5.5f);
            });
        }

        battle.Run(0.2);
        battle.Server.Run(() => caster.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(0.1);
        // 950 means exactly one hit; a dummy hit twice has 900 and is missing from the list. Names
        // come in the order of spawning, and the expected text has to keep to it.
        Assert.True(expected == string.Join(' ', dummies.Where(dummy => dummy.Value.UnitNetworkState.Health == 950).Select(dummy => dummy.Key)), what);
    }

    /// <summary>Clients see the same casts and effects as the server, each once, and their cooldown runs, too.</summary>
    [Theory]
    [InlineData("its own time", "\"duration\": 0.3", "started activated finished affecting target affected")]
    [InlineData("no time", "", "started finished activated affecting target affected")]
    [InlineData("until all is done", "\"waitEffects\": true", "started activated affecting target affected finished")]
    public void AllSidesHearOfACast(string what, string castData, string expected)
    {
        using var battle = Battle($$"""
            "castData": { {{castData}} }, "effects": [{ "id": "hit", "activation": { "type": "Delayed", "delay": 0.6 }, "affectData": [{ "type": "Stat", "health": -50, {{Once}} }] }]
            """, dedicated: true);
        var client = battle.Join();
        var caster = battle.Spawn("caster", new(0, 0, 4));
        // The client's copy appears some time after the unit on the server, and there is nothing
        // to listen to before.
        battle.RunUntil(() => TestBattle.On(client, caster) is { UnitNetworkState.IsInitialized: true });
        UnitNetwork[] sides = [caster, TestBattle.On(client, caster)!];
        // Listening has to begin before the cast, or its first events are missed.
        var heard = sides.Select(unit => Listen(unit.ImpactState)).ToArray();
        battle.Server.Run(() => caster.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(0.2);
        // After 0.2 s, a cast of 0.3 s still runs, and so does one that waits for the effect at
        // 0.6 s. One without a duration is already over.
        Assert.All(sides, side => Assert.Equal(what != "no time", side.ImpactRoster!.Abilities[0].IsCasting));
        battle.Run(1);
        // The sides differ in time but must agree in order. A cast of 0.3 s finishes before its
        // effect strikes at 0.6 s; one that waits for effects finishes last.
        Assert.All(heard, events => Assert.True(expected == string.Join(' ', events), $"{what}: {string.Join(' ', events)}"));
        // The effect names no target and strikes the caster itself, once.
        Assert.Equal(950, caster.UnitNetworkState.Health);
        // 1.2 s of the 10 have passed since the order, which leaves about 8.8; the range allows
        // for ticks and the way to the client.
        Assert.All(sides, side => Assert.InRange(side.ImpactRoster!.Abilities[0].RemainingCooldown.TotalSeconds, 8.5, 9));
        Assert.All(sides, side => Assert.False(side.ImpactRoster!.Abilities[0].CanExecute));
    }

    [Fact]
    public void WhoIsStunnedCastsNoMore()
    {
        using var battle = Battle($$"""
            "castData": { "waitEffects": true }, "effects": [{ "id": "hit", "repeats": { "type": "Many", "repeatsCount": 9, "repeatDelay": 0.5 },
              "affectData": [{ "type": "Stat", "health": -50, {{Once}} }] }]
            """);
        var caster = battle.Spawn("caster", new(0, 0, 4));
        battle.Run(0.2);
        battle.Server.Run(() => caster.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(0.7);
        // Hits at 0 and 0.5 s took 50 each.
        Assert.Equal(900, caster.UnitNetworkState.Health);
        Assert.False(caster.CanRangeAttack);
        var stun = battle.Services.Resolve<IConfigCollection<UnitEffectConfig>>()["stunned"];
        battle.Server.Run(() => caster.ServerAddUnitEffect(battle.Services.Resolve<UnitEffectStateFactory>().Create(stun, caster.Identity)));
        Assert.Equal(BehaviourState.Stun, caster.CurrentBehaviourState);
        battle.Run(1.5);
        // Without the stun, three more hits would have come by now and left 750. The stun itself
        // has passed, and the cast doesn't go on after it.
        Assert.Equal((900, BehaviourState.None, false), (caster.UnitNetworkState.Health, caster.CurrentBehaviourState, caster.ImpactState.IsCastingAny));
    }

    [Theory]
    [InlineData(""" "type": "ContinuousFor", "duration": 3 """)]
    [InlineData(""" "type": "RepeatableFor", "repeatCount": 6, "repeatCooldown": 0.5 """)]
    public void HealingOverTimeRaisesNoDead(string time)
    {
        using var battle = Battle($$"""
            "effects": [{ "id": "heal", "affectData": [{ "type": "Stat", "health": 50, "statDurationData": { {{time}} }, {{Once}} }] }]
            """);
        var caster = battle.Spawn("caster", new(0, 0, 4));
        battle.Run(0.2);
        battle.Server.Run(() =>
        {
            // Far below the full 1000, so healing has room to show.
            caster.UnitNetworkState.Health = 100;
            caster.UnitNetworkInput.ExecuteAbility(0);
        });
        battle.Run(0.7);
        // One range serves both kinds of healing, which needn't have given the same amount by now.
        // Its lower end proves that healing has begun.
        Assert.InRange(caster.UnitNetworkState.Health, 105, 250);
        // The healing takes about 3 s and has run for 0.7, so it would still be at work during the
        // next 2 s.
        battle.Server.Run(() => caster.UnitNetworkState.Health = 0);
        battle.Run(2);
        Assert.True(caster.UnitNetworkState.IsDead);
    }

    /// <summary>Fire does damage; when it is detonated, it does more and leaves soot.</summary>
    [Fact]
    public void FireGoesOff()
    {
        using var battle = Battle($$"""
            "effects": [{ "id": "hit", "affectData": [{ "type": "Detonation", {{Once}},
              "unitEffectReplacements": [{ "damage": 100, "replaceableEffect": "configs/effects/burning", "replacingEffect": "configs/effects/soot" }] }] }]
            """);
        var caster = battle.Spawn("caster", new(0, 0, 4));
        battle.Run(0.2);
        battle.Server.Run(() =>
        {
            var burning = battle.Services.Resolve<IConfigCollection<UnitEffectConfig>>()["burning"];
            caster.ServerAddUnitEffect(battle.Services.Resolve<UnitEffectStateFactory>().Create(burning, caster.Identity));
        });
        battle.Run(1.2);
        Assert.Equal(970, caster.UnitNetworkState.Health);
        battle.Server.Run(() => caster.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(1);
        // Exactly 100 less than before, although another second has passed: the fire went out when
        // it was detonated.
        Assert.Equal(870, caster.UnitNetworkState.Health);
        Assert.Equal("soot", Assert.Single(caster.UnitNetworkEffects.States).Config!.Id);
    }

    /// <summary>A cast that waits for failed effects would never end, and would block everything else.</summary>
    [Fact]
    public void AFailingCastEnds()
    {
        using var battle = Battle($$"""
            "castData": { "waitEffects": true }, "effects": [{ "id": "make", "affectData": [{ "type": "Generation", "generatedObject": "configs/mines/unknown", {{Once}} }] }]
            """);
        // Announced before the cast that causes the error.
        battle.Server.ExpectError("No Mine has a pool");
        var caster = battle.Spawn("caster", new(0, 0, 4));
        battle.Run(0.2);
        battle.Server.Run(() => caster.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(0.1);
        Assert.False(caster.ImpactState.IsCastingAny);
        // Shows that the effect did fail; otherwise the cast could have ended in the ordinary way.
        Assert.Contains(battle.Server.Log, entry => entry.Type == LogType.Exception);
    }

    /// <summary>
    /// The ability is given as the inner properties of a JSON object, without outer braces, since
    /// it is set behind the type and id of the config. The mine "unknown" has a valid config and
    /// template, but no pool, for the test of a failing cast.
    /// </summary>
    private static TestBattle Battle(string ability, bool dedicated = false)
    {
        var content = GameContent.OpenAtOnce(new ContentTexts
        {
            ["configs/units/dummy.json"] = Unit("dummy", ""),
            ["configs/units/caster.json"] = Unit("caster", """, "impacts": { "abilities": [{ "config": "configs/abilities/test", "cooldown": 10 }] }"""),
            ["battle/mines/unknown.json"] = """{ "from": "battle/mines/mine" }""",
            ["configs/mines/unknown.json"] = """
                { "type": "MineConfig", "id": "unknown", "template": "battle/mines/unknown", "detectionRadius": 1, "impact": "configs/abilities/wet-floor-burst" }
                """,
            ["configs/abilities/test.json"] = $$"""{ "type": "ImpactConfig", "id": "test", {{ability}} }""",
        });
        return new TestBattle(dedicated, content);
    }

    /// <summary>
    /// The additional properties follow the health directly, so they must start with a comma, or be
    /// empty.
    /// </summary>
    private static string Unit(string id, string more) => $$"""
        { "type": "UnitConfig", "id": "{{id}}", "view": "battle/units/fenna", "viewConfig": "battle/bodies/hero", "unitAIConfig": "configs/ai/hero",
          "unitActionRoster": "configs/actions/heroes", "health": 1000{{more}} }
        """;

    /// <summary>
    /// The returned list goes on growing as the battle runs, in the order in which events arrive.
    /// No expected text contains "interrupted", so an interruption makes the comparison fail.
    /// </summary>
    private static List<string> Listen(ImpactState state)
    {
        var heard = new List<string>();
        state.CastStarted.Add(_ => heard.Add("started"));
        state.CastFinished.Add(_ => heard.Add("finished"));
        state.Interrupted.Add(_ => heard.Add("interrupted"));
        state.EffectActivatedInPosition.Add((_, _, _) => heard.Add("activated"));
        state.EffectAffectingInPosition.Add((_, _, _) => heard.Add("affecting"));
        state.EffectAffectingTarget.Add((_, _, _) => heard.Add("target"));
        state.EffectAffectedTarget.Add((_, _, _) => heard.Add("affected"));
        return heard;
    }
}
