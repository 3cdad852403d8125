namespace Vortane.Tests;

public sealed class MenuLessonsTests
{
    /// <summary>Who doesn't play on today finds his way tomorrow.</summary>
    [Fact]
    public void EachLessonCanBeDoneAfterANewStartAndThenTheWelcomeGiftOpens()
    {
        var profile = ProfileFile.InMemory();
        WinRustHarbour(profile);
        foreach (var stage in (string[])["reward", "case", "hat", "hero", "weapon", "back", "play"])
        {
            using var game = StartAgain(profile);
            Assert.False(IsGiftOpen(game));
            new Newcomer(game).PlayUntil(() => game.World.Container.Resolve<TutorialService>().IsStageCompleted(stage), stage);
        }

        using var last = StartAgain(profile);
        last.RunUntil(() => IsGiftOpen(last));
    }

    private static void WinRustHarbour(ProfileFile profile)
    {
        using var game = TestGame.InMenu(profile: profile);
        game.Run(() =>
        {
            var campaign = game.World.Container.Resolve<CampaignProgressModel>();
            campaign.MoveTo(1, 0);
            campaign.IsDirty = true;
        });
    }

    private static TestGame StartAgain(ProfileFile profile)
    {
        var game = new TestGame(profile: profile, withLessons: true);
        game.RunUntilScreen<UIMainScreen>();
        return game;
    }

    private static bool IsGiftOpen(TestGame game) => game.World.Scenes.All<UIBannerOfferView>().Count > 0;
}
