/*
 * Puts two debug components into a scene of the test's own content, starts a battle in it and
 * calls them while the server runs, then checks the hero's points total and the level provider.
 */
namespace Vortane.Tests;

public sealed class DeveloperToolsTests
{
    /// <summary>Already in the scene, they find the services of a server that is started later.</summary>
    [Fact]
    public void PointsAndLevelsCanBeGivenInARunningBattle()
    {
        using var battle = new TestBattle(content: GameContent.OpenAtOnce(new ContentTexts
        {
            ["scenes/rust-harbour.json"] = """
                { "objects": [
                  { "name": "Battle", "from": "battle/places/yard" }, { "name": "Harbour", "from": "harbour/yard" },
                  { "name": "Tools", "components": [{ "type": "BattlePointsServiceDebugComponent" }, { "type": "BotProgressionServiceDebug" }] }] }
                """,
            ["configs/progressions/ninth.json"] = """
                { "type": "BotProgressionPatternConfig", "blocks": [{ "actions": [{ "levelUpType": "All", "levelsCount": 9 }] }] }
                """,
        }));
        var robot = battle.Services.Resolve<IConfigCollection<UnitConfig>>()["picker"];
        var levels = battle.Services.Resolve<IBotLevelProvider>();
        battle.Server.Run(() =>
        {
            battle.Server.World.Scenes.Single<BattlePointsServiceDebugComponent>().AddPointsToAllPlayers(7, 30);
            var progression = battle.Server.World.Scenes.Single<BotProgressionServiceDebug>();
            // The pattern has a single block, which wave index 0 picks; its one action gives 9
            // levels to all robots, so the picker reads 9 afterwards.
            progression.Pattern = battle.Server.World.Content.LoadNow<BotProgressionPatternConfig>("configs/progressions/ninth");
            progression.ExecutePatternOfWave(0);
        });
        // The level is asked for by unit config and not by robot, so no picker has to be spawned
        // for it.
        Assert.Equal((30, 9), (TestBattle.Hero(battle.Server).UnitNetworkState.BattlePoints.Total, levels.GetLevel(robot)));
    }
}
