/*
 * Plays the lessons of the menu as a newcomer would, from profiles in different states. Reach
 * prepares such a profile in a game of its own, StartAgain opens it in a new game with the lessons
 * on, and a Newcomer plays until a stage is completed. The profile is all that passes from one
 * game to the next, so each game is disposed before the next one opens it. Other tests watch the
 * veil and the arrow of the tutorial panel, which must never cover or miss what the player needs.
 */
namespace Vortane.Tests;

public sealed class MenuLessonsTests
{
    /// <summary>Players who stop for today must find their way tomorrow.</summary>
    [Fact]
    public void EachLessonCanBeDoneAfterANewStartAndThenTheWelcomeGiftOpens()
    {
        var profile = ProfileFile.InMemory();
        WinRustHarbour(profile);
        // The stages stand in the order in which the lessons come. Each round starts a new game
        // and ends it after one stage, so the next can only go on from what was saved.
        foreach (var stage in (string[])["reward", "case", "hat", "hero", "weapon", "back", "play"])
        {
            using var game = StartAgain(profile);
            // The gift has to wait until the last stage is done, so it must be closed at each of
            // these starts.
            Assert.False(IsGiftOpen(game));
            new Newcomer(game).PlayUntil(() => game.World.Container.Resolve<TutorialService>().IsStageCompleted(stage), stage);
            // The lesson has blocked all buttons of the free case but one.
            Assert.All(game.World.Scenes.All<UICaseOfferCard>().SelectMany(card => card.GetAllBelow<Button>()), button => Assert.True(button.Interactable));
        }

        using var last = StartAgain(profile);
        last.RunUntil(() => IsGiftOpen(last));
    }

    [Fact]
    public void NoTipCoversTheLoadingScreen()
    {
        using var game = TestGame.InMenu();
        // Turns the lessons on in a game that is already running, then enters the menu again so
        // that they begin behind its loading screen.
        game.World.Saved.Set(TutorialLaunchParameters.SkipAllTutorialPrefsKey, 0);
        game.Run(() =>
        {
            game.World.Container.Resolve<TutorialService>().SetStageCompleted("reward", saveToModel: true);
            game.States.EnterMenuAsync().Forget();
        });
        game.RunUntil(() => game.World.Container.Resolve<UITutorialPanel>().FadeWidget.SceneObject.Active);
        // The veil has just appeared at this point, and the loading screen must already be gone.
        Assert.False(UIScreenFade.IsAnyVisible(game.World));
    }

    /// <summary>A player who has equipped an item without being told gets the next lesson.</summary>
    [Fact]
    public void NothingIsCoveredWhileTheControlThatIsMeantCannotBePressed()
    {
        var profile = ProfileFile.InMemory();
        // The block ends this game before the same profile is opened again below.
        using (var before = TestGame.InMenu(profile: profile))
        {
            before.Run(() =>
            {
                var (services, inventory) = (before.World.Container, before.World.Container.Resolve<InventoryFacade>());
                services.Resolve<EquipmentService>().Add("hard-hat");
                inventory.EquipEquipment(inventory.GetSelectedHero()!, inventory.GetEquipmentsForSelectedHeroClass().Single(item => item.Config.Id == "hard-hat"));
                // Only the case is marked as done. The hat is worn but its stage isn't marked, so
                // the lessons have to find that out themselves.
                services.Resolve<TutorialService>().SetStageCompleted("case", saveToModel: true);
            });
            before.World.Saved.Set(TutorialLaunchParameters.ShouldLaunchBattleTutorialPrefsKey, 0);
        }

        using var game = StartAgain(profile);
        var lessons = game.World.Container.Resolve<TutorialService>();
        var veil = game.World.Container.Resolve<UITutorialPanel>().FadeWidget.SceneObject;
        var newcomer = new Newcomer(game);
        newcomer.PlayUntil(() => game.Screen is UIHeroesMenuScreen, "the heroes");
        Assert.True(lessons.IsStageCompleted("hat"));
        game.RunUntil(() => veil.Active);

        // Another hero is selected, who can't be upgraded.
        game.Run(() => FindCard("boje").Click());
        game.RunUntil(() => !veil.Active);
        game.World.Pointers.Tap((UiRect)FindCard("fenna").Transform);
        game.RunUntil(() => veil.Active);
        newcomer.PlayUntil(() => lessons.IsStageCompleted("hero"), "the hero's first level");

        // The same hero can have several cards, so this takes the last one whose button works. It
        // throws if there is none.
        Button FindCard(string hero) => game.World.Scenes.All<UIHeroItemCard>().Last(card => card.Data.Hero.Config.Id == hero && card.GetBelow<Button>() is { IsWorking: true }).GetBelow<Button>()!;
    }

    [Fact]
    public void WhoHasOpenedTheFreeCaseHimselfIsLedOn()
    {
        var profile = ProfileFile.InMemory();
        WinRustHarbour(profile);
        using (var before = TestGame.InMenu(profile: profile))
            before.Run(() => before.World.Container.Resolve<CaseOffersService>().Purchase("silver-case"));

        using var game = StartAgain(profile);
        new Newcomer(game).PlayUntil(() => game.World.Container.Resolve<TutorialService>().IsStageCompleted("hat"), "the hat");
    }

    /// <summary>
    /// After a first battle that was lost in its first wave there is nothing to collect, and the free case may hold
    /// nothing that fits.
    /// </summary>
    [Fact]
    public void WhoHasLostHisFirstBattleIsLedOnWhenHeHasSomethingToCollect()
    {
        var profile = ProfileFile.InMemory();
        // Marks the reward and the case as done but adds no item, so the player arrives at the hat
        // lesson without anything from Reach to put on.
        Reach(profile, mission: 0, waves: 1, "reward", "case");
        using var game = StartAgain(profile);
        new Newcomer(game).PlayUntil(() => game.World.Container.Resolve<TutorialService>().IsStageCompleted("hat"), "the hat");
    }

    /// <summary>This leads to a new main screen.</summary>
    [Fact]
    public void TheArrowAtPlayIsThereAgainAfterAHeroWasLookedFor()
    {
        var profile = ProfileFile.InMemory();
        Reach(profile, mission: 1, waves: 0, "reward", "case", "hat", "hero", "weapon", "back");
        using var game = StartAgain(profile);
        game.RunUntil(IsPointing);
        game.Press("Heroes");
        game.RunUntilScreen<UIHeroesMenuScreen>();
        game.Run(() => game.World.Scenes.All<UIHeroItemCard>().Last(card => card.Data.Hero.Config.Id == "boje").GetBelow<Button>()!.Click());
        game.RunTicks(30);
        game.Press("Find");
        game.RunUntilScreen<UIMainScreen>();
        game.RunTicks(60);
        // Closes what the search has opened over the menu, after which the arrow must come back on
        // the new Play button.
        game.Press("Back");
        game.RunUntil(IsPointing);

        // Simply false on any other screen, so it can be asked again and again while the screens
        // change.
        bool IsPointing() => game.Screen is UIMainScreen menu && menu.PlayButton.GetBelow<UIArrowTipTutorialWidget>() is not null;
    }

    private static void WinRustHarbour(ProfileFile profile) => Reach(profile, mission: 1, waves: 0);

    private static void Reach(ProfileFile profile, int mission, int waves, params string[] stages)
    {
        using var game = TestGame.InMenu(profile: profile);
        game.Run(() =>
        {
            var campaign = game.World.Container.Resolve<CampaignProgressModel>();
            var lessons = game.World.Container.Resolve<TutorialService>();
            // The model is moved directly, without playing and without the campaign service, so
            // its dirty flag is set by hand for the new place to be saved.
            campaign.MoveTo(mission, waves);
            campaign.IsDirty = true;
            Array.ForEach(stages, stage => lessons.SetStageCompleted(stage, saveToModel: true));
            // The next start goes to the menu, not to the first battle again.
            game.World.Saved.Set(TutorialLaunchParameters.ShouldLaunchBattleTutorialPrefsKey, 0);
        });
    }

    /// <summary>
    /// Starts the way a player does, not with a menu that is already prepared, and waits for the
    /// main screen. The caller has to dispose the game.
    /// </summary>
    private static TestGame StartAgain(ProfileFile profile)
    {
        var game = new TestGame(profile: profile, withLessons: true);
        game.RunUntilScreen<UIMainScreen>();
        return game;
    }

    private static bool IsGiftOpen(TestGame game) => game.World.Scenes.All<UIBannerOfferView>().Count > 0;
}
