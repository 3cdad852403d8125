/*
 * Lays a set of small JSON texts over the game's content and opens the result once, for tests that
 * need exact health, damage or timing. Units, weapons, effects, a spawner and a boss with two
 * phases refer to each other by path, and what is not defined here, such as the looks or the
 * dockhand weapon, has to come from the game. HarmOf reads an ability's config from the same
 * content and turns its negative health change into a positive amount.
 */
namespace Vortane.Tests;

/// <summary>The game with some additional robots whose values the tests know.</summary>
internal static class UnitContent
{
    /// <summary>
    /// A fragment of an object, without braces and without a comma at its end. The units splice it
    /// in between their other members and supply the commas themselves, so a comma added here would
    /// break their JSON.
    /// </summary>
    private const string Looks = """
        "view": "battle/units/fenna", "viewConfig": "battle/bodies/hero", "unitAIConfig": "configs/ai/hero", "unitActionRoster": "configs/actions/heroes"
        """;

    /// <summary>
    /// Opened on first use of the class and then shared, so a test that changed a config in it
    /// would change it for others, too.
    /// </summary>
    public static readonly Content All = Open();

    /// <summary>The damage that the first effect of one of the game's abilities does to each target.</summary>
    public static float HarmOf(string ability) =>
        -((IEffectAffectStatData)All.LoadNow<ImpactConfig>($"configs/abilities/{ability}").Effects[0].AffectData[0]).Health;

    /// <summary>
    /// Keys carry the extension .json, references leave it out. Tests count on the numbers: a dummy
    /// with 1000 health hit for 100 and healed by 50 has 950 left. The crew's first wave lists four
    /// dummies with at most three units in a frame, so one frame cannot hold them all, and its
    /// second wave names nobody. The boss changes at half of his 1000 health into a unit with 2000
    /// health and 80 energy, of which a ratio of 0.5 makes 40.
    /// </summary>
    private static Content Open() => GameContent.OpenAtOnce(new ContentTexts
    {
        ["configs/units/dummy.json"] = $$"""
            { "type": "UnitConfig", "id": "dummy", {{Looks}}, "health": 1000, "stamina": 50, "energy": 100, "speed": 4 }
            """,
        ["configs/spawners/crew.json"] = """
            {
              "type": "BotSpawnerConfig", "id": "crew", "isEndless": true, "unlimitedUnits": false, "maxUnitsInFrame": 3,
              "waves": [
                { "waveEndCondition": "WaitTime", "ddaSetups": [{ "botConfigs": ["configs/units/dummy", "configs/units/dummy", "configs/units/dummy", "configs/units/dummy"] }] },
                { "waveEndCondition": "WaitTime" }]
            }
            """,
        ["configs/units/brawler.json"] = $$"""
            { "type": "UnitConfig", "id": "brawler", {{Looks}}, "health": 100, "defaultMeleeWeapon": "configs/weapons/fist" }
            """,
        ["configs/units/soldier.json"] = $$"""
            { "type": "UnitConfig", "id": "soldier", {{Looks}}, "health": 100, "defaultWeapon": "configs/weapons/dockhand", "defaultMeleeWeapon": "configs/weapons/fist" }
            """,
        ["configs/units/marksman.json"] = $$"""
            { "type": "UnitConfig", "id": "marksman", {{Looks}}, "health": 100, "defaultWeapon": "configs/weapons/steady" }
            """,
        ["configs/weapons/steady.json"] = """
            { "type": "RangeWeaponConfig", "id": "steady", "name": "Weapon/Dockhand", "rarity": "Common", "slot": "RangeWeapon", "damage": 1, "maxDistance": 9,
              "attackAngle": 50, "shootTime": 0.25, "cooldown": 1, "freezeBeforeShootDuration": 0.25, "syncEveryShoot": true,
              "damageByDistanceMultiplier": [{ "time": 0, "value": 1 }] }
            """,
        ["configs/weapons/fist.json"] = """
            { "type": "MeleeWeaponConfig", "id": "fist", "name": "Weapon/Dockhand", "rarity": "Common", "damage": 50, "maxDistance": 2, "attackAngle": 60,
              "shootTime": 0.3, "cooldown": 1, "damageByDistanceMultiplier": [{ "time": 0, "value": 1 }] }
            """,
        ["configs/actions/slow.json"] = """
            { "type": "UnitEffectConfig", "id": "slow", "kind": "MoveSpeedMultiplier", "target": "Self", "value": 0.5, "duration": 20 }
            """,
        ["configs/actions/fast.json"] = """
            { "type": "UnitEffectConfig", "id": "fast", "kind": "MoveSpeedMultiplier", "target": "Self", "value": 2, "duration": 20 }
            """,
        ["configs/actions/pierce.json"] = """{ "type": "UnitEffectConfig", "id": "pierce", "kind": "PiercingBullets", "target": "Self", "duration": 20 }""",
        ["configs/units/boss.json"] = $$"""
            { "type": "UnitConfig", "id": "boss", {{Looks}}, "health": 1000, "energy": 100, "unitPhaseConfig": "configs/phases/angry",
              "serverModule": "modules/calm server", "clientModule": "modules/calm client" }
            """,
        ["configs/units/boss-angry.json"] = $$"""
            { "type": "UnitConfig", "id": "boss-angry", {{Looks}}, "health": 2000, "energy": 80, "defaultWeapon": "configs/weapons/dockhand",
              "serverModule": "modules/angry server" }
            """,
        ["modules/calm server.json"] = """{ "components": [{ "type": "UnitServerModule" }] }""",
        ["modules/calm client.json"] = """{ "components": [{ "type": "UnitClientModule" }] }""",
        ["modules/angry server.json"] = """{ "components": [{ "type": "UnitServerModule" }] }""",
        ["configs/phases/angry.json"] = """
            { "type": "UnitPhaseConfig", "applyConditions": { "currentHealthRatio": 0.5 }, "applyActions": { "initEnergy": true, "initialEnergyRatio": 0.5 },
              "unitConfig": "configs/units/boss-angry" }
            """,
    });
}
