/*
 * Feeds small JSON files from memory to the content loader and looks at what comes out. Read puts
 * them beside the game's own files, so a case can refer to real configurations as well as to its
 * neighbours. Valid files are loaded and their filled-in values compared; faulty ones must either
 * throw a ContentException on loading or yield exactly one error from Check. The expected texts
 * are fragments of the messages, so a new wording or limit can break a case here.
 */
namespace Vortane.Tests.Battle;

/// <summary>The derived values that content fills in when it reads configurations, and the values that it rejects.</summary>
public sealed class ConfigNormalisationTests
{
    /// <summary>
    /// One key is enough for a valid curve. The weapon that uses it then fails for its missing
    /// cooldown and not for the curve.
    /// </summary>
    private const string Curve = """[{ "time": 0, "value": 1 }]""";

    [Fact]
    public void WhatIsDerivedIsFilledIn()
    {
        // The files refer to each other by address: the robot names body, brain and actions, and
        // the body names zones. What they leave out, such as the numbers and ranks of levels or
        // the rarities of the vest, is what is checked below.
        var content = Read(
            ("levels", """{ "type": "UnitUpgradeConfig", "levels": [{}, {}, { "isRankUp": true }, {}, {}] }"""),
            ("body", """{ "components": [{ "type": "UnitViewConfig", "shootPoint": "#", "body": "#", "aimTarget": "#", "damageZones": "zones" }, { "type": "CapsuleCollider" }] }"""),
            ("zones", """{ "type": "DamageZonesConfig", "defaultZone": { "multiplier": 1 } }"""),
            ("brain", """{ "type": "UnitAIConfig" }"""),
            ("actions", """{ "type": "UnitActionRoster" }"""),
            ("robot", """{ "type": "UnitConfig", "id": "robot", "health": 1, "view": "battle/units/picker", "viewConfig": "body", "unitAIConfig": "brain", "unitActionRoster": "actions" }"""),
            ("vest", """{ "type": "EquipmentItemConfig", "id": "vest", "name": "Vest", "rarityProperties": [{}, {}, {}] }"""),
            ("chance", """{ "type": "UnitRandomConfig", "max": 100 }"""),
            ("rarities", """{ "type": "RewardSourceRarityRoster", "rarities": [["Rare", 5], ["Common", 1], ["Rare", 7]] }"""),
            ("card", """
                { "type": "CardConfig", "id": "card", "stacks": [
                  { "effects": [{ "actionPerLevel": [{ "type": "NoAction" }, { "type": "NoAction" }] }] }, { "effects": [] }, { "effects": [] }] }
                """));

        // Each pair is level and rank. Levels count from 0 by position. The rank starts at 1 and
        // rises with the marked entry itself, so the third one, level 2, already has rank 2.
        Assert.Equal([(0, 1), (1, 1), (2, 2), (3, 2), (4, 2)], content.LoadNow<UnitUpgradeConfig>("levels").Levels.Select(level => (level.Level, level.Rank)));
        var robot = content.LoadNow<UnitConfig>("robot");
        // The file names no preview; it is the very UnitView component of the view, not a copy.
        Assert.Same(robot.View.Get<UnitView>(), robot.Preview);
        Assert.Equal(2, robot.Impacts.Abilities.Count);
        // The three entries are empty, so each gets its rarity from its position, beginning with
        // Common.
        Assert.Equal([EntityRarity.Common, EntityRarity.Uncommon, EntityRarity.Rare], content.LoadNow<EquipmentItemConfig>("vest").RarityProperties.Select(entry => entry.Rarity));
        var chance = content.LoadNow<UnitRandomConfig>("chance");
        // With a max of 100, the hundred consecutive arguments from 200 to 299 give each number
        // from 0 to 99 exactly once: the values are shuffled, not drawn independently.
        Assert.Equal(Enumerable.Range(0, 100), Enumerable.Range(200, 100).Select(chance.Get).Order());
        // The arguments differ by twice the max, and the order repeats, so the result is the same.
        Assert.Equal(chance.Get(50), chance.Get(250));
        // The file gives Rare before Common, and Rare twice. The roster has one entry for each
        // rarity in fixed order, with Common at index 1 and Rare at index 3. The first weight
        // given for Rare, 5, wins over the later 7, and rarities that aren't named get 0.
        Assert.Equal([0, 1, 0, 5, 0, 0], content.LoadNow<RewardSourceRarityRoster>("rarities").Select(entry => entry.Weight));
        var card = content.LoadNow<CardConfig>("card");
        // Three stacks are listed, but the last two have no effects, so the highest stack level is
        // 1. Both requests for a description give an empty text instead of failing.
        Assert.Equal((1, true, true), (card.MaxStackLevel, card.GetDescription(1, 2).IsEmpty, card.GetDescription(2, 1).IsEmpty));
        // Stack levels count from 1 here: 0 has no effects, and 1 has the single effect of the
        // first stack in the file.
        Assert.Empty(card.GetEffects(0));
        Assert.Single(card.GetEffects(1));
    }

    /// <summary>
    /// Each case names a type, its fields and a part of the message. The fields get the file past
    /// other checks, or put one value just over its limit, such as 1001 experience, 101 energy or a
    /// chance of 101 %. The first two cases load the same empty unit, so one message has to name
    /// both the missing viewConfig and the missing health. Values left out count as 0, which is why
    /// a gun without a cooldown is told of a "cooldown of 0".
    /// </summary>
    [Theory]
    [InlineData("UnitConfig", "", "viewConfig")]
    [InlineData("UnitConfig", "", "health above 0")]
    [InlineData("RangeWeaponConfig", $$""" "name": "Gun", "maxDistance": 5, "attackAngle": 50, "damageByDistanceMultiplier": {{Curve}} """, "cooldown of 0")]
    [InlineData("RangeWeaponConfig", """ "name": "Gun", "maxDistance": 5, "attackAngle": 50, "cooldown": 1 """, "damageByDistanceMultiplier")]
    [InlineData("MeleeWeaponConfig", """ "name": "Axe", "maxDistance": 5, "attackAngle": 50, "attackOriginHalfSize": 3.5 """, "hits 3.5 m to each side")]
    [InlineData("UnitConfig", """ "health": 1, "deathRewards": { "exp": 1001 } """, "deathRewards: gives 1001 experience")]
    [InlineData("UnitConfig", """ "health": 1, "deathRewards": { "energyCapsule": { "energy": 101 } } """, "deathRewards.energyCapsule: holds 101 energy")]
    [InlineData("UnitConfig", """ "health": 1, "deathRewards": { "energyCapsule": { "dropChance": 101 } } """, "a chance of 101 %")]
    [InlineData("UnitConfig", """ "health": 1, "deathRewards": { "energyCapsule": { "maxRandomPositionOffset": 6 } } """, "lands up to 6 m away")]
    [InlineData("UnitEffectConfig", """ "kind": "MoveSpeedMultiplier", "target": "Self" """, "a multiplier of 0 stops the unit")]
    [InlineData("UnitEffectConfig", """ "kind": "InflictDamage", "target": "Self", "value": 1 """, "an interval above 0")]
    [InlineData("ImpactConfig", """ "effects": [{ "id": "hit", "affectData": [{ "type": "Stat", "health": -5 }] }] """, "happens 0 times")]
    [InlineData("ImpactConfig", """ "effects": [{ "id": "hit", "repeats": { "type": "Many", "repeatDelay": 1 } }] """, "repeatsCount")]
    [InlineData("ImpactConfig", """ "effects": [{ "id": "heal", "affectData": [{ "type": "Stat", "statDurationData": { "type": "ContinuousFor", "repeatCount": 3 } }] }] """, "duration above 0")]
    [InlineData("UnitEffectConfig", """ "kind": "PiercingBullets", "target": "FriendsInRadius", "duration": 5 """, "a radius")]
    [InlineData("ImpactConfig", """ "effects": [{ "id": "hit", "affectData": [{ "type": "Generation", "repeatsPerTarget": { "exactCount": 1 }, "generatedObject": "wrong" }] }] """,
        "Supports only: ITrap,TotemConfig,MineConfig,UnitEffectsAreaConfig,RocketStrikeConfig,ChainLightningConfig,IWaveSpawner,ILinkSpawner,IShield")]
    [InlineData("ImpactConfig", """ "effects": [{ "id": "hit" }, { "id": "hit" }] """, "two effects 'hit'")]
    [InlineData("UnitEffectsAreaConfig", """ "template": "battle/areas/tea-break" """, "duration above 0")]
    [InlineData("GoldOfferConfig", """ "product": { "entity": "configs/currencies/gems", "quantity": 5 } """, "needs a price")]
    [InlineData("SilverOfferConfig", """ "product": { "entity": "configs/currencies/coins", "quantity": 5 }, "purchaseMethod": "Advertising", "limitedAdPurchase": true """, "needs a price")]
    public void FaultIsTold(string type, string fields, string expected)
    {
        // Loading as Asset lets one test serve all these types. Reading and loading both happen
        // inside the lambda, so a failure in either is caught. The comma is only written when
        // fields follow, which keeps the JSON valid for the empty cases.
        var failure = Assert.Throws<ContentException>(() =>
            Read(("wrong", $$"""{ "type": "{{type}}", "id": "wrong"{{(fields.Length > 0 ? "," : "")}} {{fields}} }""")).LoadNow<Asset>("wrong"));
        Assert.Contains(expected, failure.Message);
    }

    /// <summary>Errors that would otherwise only stop a battle, or the way to the menu, much later.</summary>
    [Theory]
    [InlineData("""
        { "components": [{ "type": "SurvivalWaveSpawnerCollection" }], "children": [
          { "name": "One", "from": "battle/gate", "set": { ":SurvivalWaveSpawner.id": "north" } },
          { "name": "Two", "from": "battle/gate", "set": { ":SurvivalWaveSpawner.id": "north" } }] }
        """, "Found spawner duplicate with Id 'north' at index '1'")]
    [InlineData("""
        { "from": "battle/places/pier", "set": { "Gates/C:SurvivalWaveSpawner.id": "B" } }
        """, "in new/wrong.json: Found spawner duplicate with Id 'B' at index '2'")]
    [InlineData("""
        { "components": [{ "type": "CapturableAreaRoster" }], "children": [
          { "name": "One", "from": "battle/activities/area", "set": { ":CapturableArea.id": "north" } },
          { "name": "Two", "from": "battle/activities/area", "set": { ":CapturableArea.id": "north" } }] }
        """, "Capturable area Id 'north' duplication found.")]
    [InlineData("""{ "type": "JumpConfig", "impact": "configs/abilities/jump", "effectId": "landing" }""", "jumpDuration of at least 0.1")]
    [InlineData("""{ "type": "TrapConfig", "hpAutoLoss": { "speed": 60 } }""", "health above 0")]
    [InlineData("""{ "type": "CampaignMissionRewardsConfig", "mission": "configs/missions/rust-harbour", "rewards": [{ "waveIndex": 99 }] }""", "rewards wave 99")]
    [InlineData("""
        { "type": "DailyRewardRosterConfig", "rewards": [{ "id": "first", "reward": { "item": "configs/equipment/hard-hat", "count": 1 } }] }
        """, "rewards[0].reward: Rarity must be in range from Common to")]
    public void FileIsRefused(string text, string expected)
    {
        // Check is limited to the folder "new", so only this file is examined. One fault has to
        // give one error, without others in its wake. The error is compared as text, since that
        // includes the file's name. Indexes in the messages count from 0: of the two gates called
        // "north", the second is at index 1.
        var error = Assert.Single(Read(("new/wrong", text)).Check("new"));
        Assert.Contains(expected, $"{error}");
    }

    /// <summary>
    /// Addresses are passed without an ending, as LoadNow expects them; the texts are stored under
    /// the name with ".json".
    /// </summary>
    private static Content Read(params (string Address, string Text)[] files)
    {
        var texts = new ContentTexts();
        foreach (var (address, text) in files)
            texts[$"{address}.json"] = text;
        // The test assembly is given too, so that the loader can find NoAction by the name in the
        // card's JSON.
        return new Content([texts, GameContent.Files], typeof(UnitConfig).Assembly, typeof(ConfigNormalisationTests).Assembly);
    }

    /// <summary>
    /// Gives the card's effect two levels to hold without doing anything. The JSON above refers to
    /// it by its class name, so both have to be renamed together.
    /// </summary>
    private sealed class NoAction : CardEffectAction;
}
