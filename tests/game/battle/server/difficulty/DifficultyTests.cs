/*
 * Starts a battle on content with a small table of health modifiers, spawns robots on the server
 * and measures which share of their configured health they get. The share depends on how many
 * players' units are present, so a second one is added and later removed between measurements. A
 * boss then shows that the total over his phases agrees.
 */
namespace Vortane.Tests.Battle;

public sealed class DifficultyTests
{
    private const string Table = """
        {
          "type": "HealthIncreasingServiceConfig", "defaultModifiers": [{ "ddaLevel": 1, "healthModifier": 0.5 }, { "ddaLevel": 2, "healthModifier": 0.75 }],
          "overrideEntitiesData": [{ "entities": ["configs/units/gantry"], "modifiers": [{ "ddaLevel": 1, "healthModifier": 0.25 }] }]
        }
        """;

    /// <summary>As a share of the health in their configs.</summary>
    [Fact]
    public void RobotsHaveTheHealthThatSuitsTheHeroes()
    {
        var content = GameContent.OpenWithDifficulty(new ContentTexts { ["configs/difficulty.json"] = Table });
        content.ReadsAtOnce = true;
        using var battle = new TestBattle(content: content);
        var friend = battle.Spawn("fenna", Vector3.Zero, BattleUnitType.Player);
        // Level 2 gives the picker 0.75. The gantry's own entry stops at level 1 and still wins
        // with 0.25 over the default for level 2.
        Assert.Equal(0.75f, HealthOfTheNext("picker"));
        Assert.Equal(0.25f, HealthOfTheNext("gantry"));
        battle.Server.Run(() => battle.Services.Resolve<IBotSpawnFacade>().DestroyBot(friend));
        Assert.Equal(0.5f, HealthOfTheNext("picker"));

        // This includes the total that the boss's bar shows for all phases.
        HealthOfTheNext("harbourmaster");
        var boss = battle.Services.Resolve<IReadOnlyObjectCollection<uint, UnitNetwork>>().Values.Single(unit => unit.UnitNetworkState.Id == "harbourmaster").UnitNetworkState;
        Assert.Equal(boss.PhasesMaxHealth, boss.PhasesHealth);
        // This sends the same unit object into its next phase, so only the first phase's part is
        // missing from the total.
        battle.Server.Run(() => boss.Health = 1);
        Assert.Equal("harbourmaster-by-the-clock", boss.Id);
        Assert.InRange(boss.PhasesHealth / boss.PhasesMaxHealth, 0.5f, 0.9f);

        float HealthOfTheNext(string id)
        {
            var health = 0f;
            battle.Server.Run(() =>
            {
                var config = battle.Services.Resolve<IConfigCollection<UnitConfig>>()[id];
                var home = new StaticPositionProvider(Vector3.Zero);
                // The division keeps the expected shares independent of the health in the game's
                // configs.
                health = battle.Services.Resolve<IBotSpawnFacade>().SpawnEnemyBot(config, new(0, 0, 8), home, 0).UnitNetworkState.MaxHealth / config.Health;
            });
            return health;
        }
    }
}
