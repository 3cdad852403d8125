namespace Vortane.Tests;

public sealed class WholeBattleTests
{
    /// <summary>In seconds; most battles need a quarter of it.</summary>
    private const float Longest = 600;

    /// <summary>Together they have every kind of robot and a boss.</summary>
    [Theory]
    [InlineData("rust-harbour", 1)]
    [InlineData("the-ferry-is-late", 9)]
    [InlineData("crane-row", 12)]
    public void ComputerPlaysAMissionToItsEnd(string mission, int level)
    {
        using var battle = new BotTeamBattle(mission, level, content: ShortMission.Open(mission));
        while (!battle.IsOver && battle.Time < Longest)
            battle.Tick();

        Assert.Empty(battle.Stuck);
        Assert.True(battle.IsOver && battle.State.Result != BattleModeResult.None, $"Nobody has won by wave {battle.State.Wave.Index + 1}.");
    }
}
