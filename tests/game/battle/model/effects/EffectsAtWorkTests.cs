/*
 * Runs status effects in a battle on the server and reads the results from the units' effect lists
 * and health. The constructor builds content with two units and a weapon whose hits give two
 * effects, and xUnit creates the class anew for each test, so no battle is shared. Give adds an
 * effect directly, Shoot brings it about through a hit, and EffectsOf lists the ids a unit has at
 * the moment.
 */
namespace Vortane.Tests;

/// <summary>What status effects do on the server.</summary>
public sealed class EffectsAtWorkTests : IDisposable
{
    /// <summary>
    /// A piece of JSON without braces or a closing comma, spliced into both units below; whoever
    /// adds a field after it has to write the comma, as marksman does.
    /// </summary>
    private const string Looks = """
        "view": "battle/units/fenna", "viewConfig": "battle/bodies/hero", "unitAIConfig": "configs/ai/hero", "unitActionRoster": "configs/actions/heroes", "health": 1000
        """;

    private readonly TestBattle _battle;

    public EffectsAtWorkTests()
    {
        var content = GameContent.OpenAtOnce(new ContentTexts
        {
            ["configs/units/dummy.json"] = $$"""{ "type": "UnitConfig", "id": "dummy", {{Looks}} }""",
            ["configs/units/marksman.json"] = $$"""{ "type": "UnitConfig", "id": "marksman", {{Looks}}, "defaultWeapon": "configs/weapons/hot" }""",
            ["configs/weapons/hot.json"] = """
                { "type": "RangeWeaponConfig", "id": "hot", "name": "Weapon/Dockhand", "rarity": "Common", "slot": "RangeWeapon", "damage": 1, "maxDistance": 9,
                  "attackAngle": 50, "shootTime": 0.1, "cooldown": 0.4, "damageByDistanceMultiplier": [{ "time": 0, "value": 1 }],
                  "unitEffects": ["configs/actions/soak", "configs/actions/cheer"] }
                """,
            ["configs/actions/soak.json"] = """{ "type": "UnitEffectConfig", "id": "soak", "kind": "MoveSpeedMultiplier", "value": 0.5, "target": "Target", "duration": 2 }""",
            ["configs/actions/cheer.json"] = """
                { "type": "UnitEffectConfig", "id": "cheer", "kind": "AttackMultiplier", "value": 2, "isBuff": true, "target": "SelfAndFriendsInRadius", "radius": 3, "duration": 2 }
                """,
        });
        _battle = new TestBattle(content: content);
    }

    public void Dispose() => _battle.Dispose();

    /// <summary>
    /// A hit gives the effects of the weapon, each to the right unit; damage from the fire on the marksman doesn't
    /// count as one of its hits.
    /// </summary>
    [Fact]
    public void HitsBringWhatTheWeaponSays()
    {
        // Cheer reaches 3 around the marksman: the friend is 1.5 away and gets it, the far unit is
        // 5 away and doesn't. The target stands 6 ahead, within the weapon's 9.
        var marksman = _battle.Spawn("marksman", new(-2, 0, 0));
        var friend = _battle.Spawn("dummy", new(-3.5f, 0, 0));
        var far = _battle.Spawn("dummy", new(3, 0, 0));
        var target = _battle.Spawn("dummy", new(-2, 0, 6), BattleUnitType.Player);
        Give(marksman, "burning");
        _battle.Run(0.8);
        // Give names the marksman as the source of his own fire. Had its damage counted as a hit,
        // cheer would be here too.
        Assert.Equal(["burning"], EffectsOf(marksman));

        Shoot(marksman, target);
        Assert.Equal(["soak"], EffectsOf(target));
        Assert.Equal(["burning", "cheer"], EffectsOf(marksman));
        Assert.Equal(["cheer"], EffectsOf(friend));
        Assert.Empty(EffectsOf(far));
        // Each unit has its own effect: renewing one doesn't extend another.
        _battle.Server.Run(() => marksman.ServerAddUnitEffect(new UnitEffectState { Config = marksman.UnitNetworkEffects.States[1].Config, EndTime = 1e6f }));
        // Longer than the 2 s of soak and cheer, so the only one left is the marksman's cheer,
        // whose end was moved to 1e6.
        _battle.Run(2.2);
        Assert.Equal(["cheer"], EffectsOf(marksman));
        Assert.Empty(EffectsOf(friend).Concat(EffectsOf(target)));
    }

    /// <summary>Robots don't recover by themselves. One that was hit and then retreats to be repaired does.</summary>
    [Fact]
    public void MendingHelpsWhoIsHitNoMore()
    {
        var robot = _battle.Spawn("dummy", new(-2, 0, 0));
        _battle.Server.Run(() => _battle.Services.Resolve<IDamageService>().TakeDamage(new DamageSourceDTO(500, DamageType.Ability, 1), robot, robot, Vector3.Zero));
        // A second without any gain shows that the robot doesn't recover by itself.
        _battle.Run(1);
        Assert.Equal(500, robot.UnitNetworkState.Health);
        Give(robot, "patched");
        _battle.Run(2);
        // The effect has given back 50 to 70 in 2 s.
        Assert.InRange(robot.UnitNetworkState.Health, 550, 570);
    }

    /// <summary>
    /// The door is ahead of the hero who has opened it: bullets of the team catch fire there, and so do enemies who
    /// walk through.
    /// </summary>
    [Fact]
    public void FurnaceDoorSetsAlight()
    {
        var hero = _battle.Spawn("marksman", new(-2, 0, 0), BattleUnitType.Player);
        var robot = _battle.Spawn("dummy", new(-2, 0, 6));
        var walker = _battle.Spawn("dummy", new(3, 0, 6));
        Give(hero, "furnace-door");
        _battle.Run(0.2);
        Shoot(hero, robot);
        // Sorted, because it doesn't matter here whether the fire or the weapon's own effect came
        // first.
        Assert.Equal(["burning", "soak"], EffectsOf(robot).Order());
        Assert.Empty(EffectsOf(walker));
        // Puts the walker, until now 5 to the side and not alight, in front of the hero, where the
        // door is.
        _battle.Server.Run(() => walker.UnitMovement.ResetMovement(new(0, 0, 2.5f), Vector3.Zero));
        _battle.Run(0.2);
        Assert.Equal(["burning"], EffectsOf(walker));

        // By then the door and the fires have run out, so the next shot brings only what the
        // weapon gives.
        _battle.Run(8);
        Shoot(hero, robot);
        Assert.Equal(["soak"], EffectsOf(robot));
    }

    /// <summary>
    /// Keeps the order of States, so the asserts that don't sort also check the order of the
    /// effects.
    /// </summary>
    private static string[] EffectsOf(UnitNetwork unit) => [.. unit.UnitNetworkEffects.States.Select(state => state.Config!.Id)];

    /// <summary>
    /// The unit's own Identity goes into the state, so the effect counts as its own and not as an
    /// enemy's.
    /// </summary>
    private void Give(UnitNetwork unit, string effect) => _battle.Server.Run(() =>
    {
        var config = _battle.Services.Resolve<IConfigCollection<UnitEffectConfig>>()[effect];
        unit.ServerAddUnitEffect(_battle.Services.Resolve<UnitEffectStateFactory>().Create(config, unit.Identity));
    });

    /// <summary>
    /// Aims from ShootPoint at FocusPoint and holds the trigger for 0.3 s, longer than the weapon's
    /// shootTime of 0.1 but shorter than its cooldown of 0.4. Another 0.2 s pass before the caller
    /// looks at the effects, so a call takes 0.5 s of their duration.
    /// </summary>
    private void Shoot(UnitNetwork unit, UnitNetwork target)
    {
        _battle.Server.Run(() =>
        {
            unit.UnitNetworkInput.SetAimDirection(target.FocusPoint - unit.ShootPoint);
            unit.UnitNetworkInput.SetShooting(true);
        });
        _battle.Run(0.3);
        _battle.Server.Run(() => unit.UnitNetworkInput.SetShooting(false));
        _battle.Run(0.2);
    }
}
