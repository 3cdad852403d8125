/*
 * Hosts a mission under the id given by the row, ends it at once with a win and reads the
 * campaign's first mission: one passed wave with its own id, none with another.
 */
namespace Vortane.Tests;

public sealed class MissionResultTests
{
    [Theory]
    [InlineData("rust-harbour", 1)]
    [InlineData("pier-seven", 0)]
    public void OnlyThePlayersOwnMissionLeadsHimOn(string played, int wavesPassed)
    {
        using var game = TestGame.InMenu();
        game.Host(mission => new OtherMission(mission) { Id = played });
        game.RunUntil(() => game.IsPlaying);
        game.Run(() => game.World.Scenes.Single<SurvivalModeState>().SetCompleted(BattleModeResult.Win, TimeSpan.Zero));
        game.RunTicks(3);
        Assert.Equal(wavesPassed, game.World.Container.Resolve<CampaignService>().GetProgress().Missions[0].WavesPassed);
    }
}
