/*
 * Loads a score table from inline JSON and asks the battle's own calculator how many entries the
 * hero has reached, once before and once after he dies.
 */
namespace Vortane.Tests;

public sealed class MissionScoreTests
{
    /// <summary>A score without conditions is always reached; one with several needs all of them.</summary>
    [Fact]
    public void ScoresCountWhoseConditionsAreMet()
    {
        var scores = new Content([new ContentTexts
        {
            ["scores.json"] = """
                {
                  "type": "MissionScoresConfig", "id": "scores",
                  "scoreConfigs": [
                    {}, { "conditions": [{ "type": "MissionCompleted" }, { "type": "PlayerDeathsNumberLessThan", "deathsNumber": 1 }] },
                    { "conditions": [{ "type": "PlayerDeathsNumberLessThan", "deathsNumber": 2 }, { "type": "LeadTimeLessThan", "leadTimeSeconds": 60 }] }
                  ]
                }
                """,
        }], typeof(MissionScoresConfig).Assembly).LoadNow<MissionScoresConfig>("scores");
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        // Calculates afresh at each call, so the second count sees the death.
        int Count() => battle.Services.Resolve<IMissionScoresCalculator>().Calculate(hero, scores);

        Assert.Equal(3, Count());
        battle.Server.Run(() => battle.Services.Resolve<IDamageService>().KillInstantly(hero, hero));
        // One death fails the limit of 1, which is exclusive, but passes the limit of 2, so just
        // the middle entry drops out.
        Assert.Equal(2, Count());
    }
}
