/*
 * Spawns a fresh robot for each reading while the number of heroes changes, to see which maximum
 * health the difficulty table gives it, and then wounds a boss to check the bar that covers his
 * phases.
 */
namespace Vortane.Tests.Battle;

public sealed class DifficultyTests
{
    /// <summary>The table counts for four heroes. What is missing of a health stays missing.</summary>
    [Fact]
    public void RobotsHaveTheHealthThatSuitsTheHeroes()
    {
        var content = GameContent.OpenWithDifficulty();
        content.ReadsAtOnce = true;
        using var battle = new TestBattle(content: content);
        // Joins the battle's own hero as a second one; with him a picker gets 70, and 50 once he
        // is removed.
        var friend = battle.Spawn("fenna", Vector3.Zero, BattleUnitType.Player);
        Assert.Equal(70, HealthOfTheNext("picker"));
        Assert.Equal(0.6f * content.LoadNow<UnitConfig>("configs/units/gantry").Health, HealthOfTheNext("gantry"), 1f);
        battle.Server.Run(() => battle.Services.Resolve<IBotSpawnFacade>().DestroyBot(friend));
        Assert.Equal(50, HealthOfTheNext("picker"));

        // Also what his bar counts, over all his phases.
        HealthOfTheNext("harbourmaster");
        var boss = battle.Services.Resolve<IReadOnlyObjectCollection<uint, UnitNetwork>>().Values.Single(unit => unit.UnitNetworkState.Id == "harbourmaster").UnitNetworkState;
        Assert.Equal(boss.PhasesMaxHealth, boss.PhasesHealth);
        // 1 health is low enough to start the next phase, so the id changes; the bar then lacks
        // the first phase but keeps at least half of its total.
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
                health = battle.Services.Resolve<IBotSpawnFacade>().SpawnEnemyBot(config, new(0, 0, 8), home, 0).UnitNetworkState.MaxHealth;
            });
            return health;
        }
    }
}
