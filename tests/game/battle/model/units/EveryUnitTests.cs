/*
 * Puts the units of the game's content through two checks of their weapons: whether they do enough
 * damage near the end of their range, and whether a wall that touches the shooter stops its aim.
 * The first plays one fight after another and collects the faults, so that a single run names all
 * failing units. The second only casts rays and waits for no shot.
 */
namespace Vortane.Tests;

/// <summary>The units of the real game.</summary>
public sealed class EveryUnitTests
{
    /// <summary>At nine tenths of its range, where robots stop, each does about the damage that its weapon's data promises.</summary>
    [Fact]
    public void HurtsWhoStandsInFrontOfIt()
    {
        // No wave starts meanwhile, as its robots would be in the way.
        var content = GameContent.Open(new ContentTexts { ["configs/survival.json"] = """{ "type": "SurvivalModeGlobalConfig", "matchmakingDuration": { "singleplayerDuration": 1000 } }""" });
        content.ReadsAtOnce = true;
        using var battle = new TestBattle(content: content);
        var faults = new List<string>();
        var start = TestBattle.Hero(battle.Server).Position;
        foreach (var config in battle.Services.Resolve<IConfigCollection<UnitConfig>>())
        {
            IWeapon? weapon = config.DefaultWeapon is { } gun ? gun : config.DefaultMeleeWeapon;
            if (weapon is null or { Id: "brushes" })
                continue;
            var isHero = config.Hero is { Class: not HeroClass.None };
            var unit = battle.Spawn(config.Id, start + new Vector3(0, 0, 2), isHero ? BattleUnitType.Player : BattleUnitType.Bot);
            // The target is on the opposite side, or it would be no enemy. With a MaxDistance of
            // 10, the unit stands at 2 and the target at 2 + 9 = 11.
            var target = battle.Spawn("gantry", start + new Vector3(0, 0, 2 + 0.9f * weapon.MaxDistance), isHero ? BattleUnitType.Bot : BattleUnitType.Player);
            battle.Run(0.1);
            battle.Server.Run(() =>
            {
                unit.UnitNetworkInput.SetAimDirection(target.FocusPoint - unit.ShootPoint);
                unit.UnitNetworkInput.SetShooting(true);
                if (weapon is IMeleeWeapon)
                    unit.UnitNetworkInput.ExecuteMeleeAttack();
            });
            battle.Run(weapon.Cooldown + 0.9);
            var lost = target.UnitNetworkState.MaxHealth - target.UnitNetworkState.Health;
            // The bar is nine tenths of the damage at full range: if that is 50, at least 45 must
            // be lost.
            if (lost < weapon.GetDamage(weapon.MaxDistance) * 0.9f)
                faults.Add($"{config.Id} with {weapon.Id} does {lost}");
            battle.Server.Run(() =>
            {
                foreach (var done in new[] { unit, target })
                {
                    // The next pair is spawned along the same line, so these two must go first or
                    // they would stand in its way.
                    battle.Services.Resolve<ObjectCollectionRepository<UnitNetwork>>().Unregister(done);
                    done.SceneObject.Destroy();
                }
            });
        }

        Assert.Empty(faults);
    }

    /// <summary>Robots often press themselves against the container that a hero hides behind.</summary>
    [Fact]
    public void ShootsNobodyThroughTheWallThatItLeansOn()
    {
        using var battle = new TestBattle();
        var place = TestBattle.Hero(battle.Server).Position + new Vector3(0, 0, 2);
        // ToArray spawns the units here, once. A lazy query would spawn new ones for each
        // Assert.All.
        var armed = battle.Services.Resolve<IConfigCollection<UnitConfig>>().Where(config => config.DefaultWeapon is not null).Select(config => battle.Spawn(config.Id, place)).ToArray();
        var target = battle.Spawn("fenna", place + new Vector3(0, 0, 4), BattleUnitType.Player);
        battle.Server.Run(() =>
        {
            // Without the wall all must hit, or the misses below would prove nothing.
            Assert.All(armed, unit => Assert.True(Hits(unit)));
            var wall = new SceneObject(battle.Server.World, "wall").Add<BoxCollider>();
            wall.Size = new(9, 9, 1);
            Assert.All(armed, unit =>
            {
                // The wall is 1 thick, so this centre puts its near face exactly at the body's
                // edge. For a radius of 0.4 it reaches from 0.4 to 1.4, between the unit and the
                // target at 4.
                wall.Transform.Position = place + new Vector3(0, 0, unit.BodyRadius + 0.5f);
                Assert.False(Hits(unit), $"{unit.UnitNetworkState.Id} does.");
            });
        });

        bool Hits(UnitNetwork unit) => unit.AimTargetFinder.TryShootRaycast(unit, target.FocusPoint - unit.ShootPoint).HasFlag(RaycastHitResult.Hit);
    }
}
