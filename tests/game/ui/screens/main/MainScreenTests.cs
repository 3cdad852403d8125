/*
 * Plays the main menu in a running test game and checks the celebration of new progress, the hero
 * that turns with the finger, Escape, the energy offer and its timer, and the bonus poster. Tests
 * of progress change the campaign with Win, build a new menu with Reopen and then compare the text
 * on the screen with what the campaign service reports. The order matters, because the celebration
 * starts with a new screen. Input and service calls need some ticks before their effect can be
 * seen, so the game is run between an action and its check.
 */
namespace Vortane.Tests;

public sealed class MainScreenTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so no case sees the campaign
    /// or currencies that another has changed.
    /// </summary>
    private readonly TestGame _game = TestGame.InMenu();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Read again at each use, because Reopen replaces the screen. The cast throws while another
    /// screen is in front.
    /// </summary>
    private UIMainScreen Menu => (UIMainScreen)_game.Screen!;

    private CampaignService Campaign => Get<CampaignService>();

    /// <summary>The player can't press anything during the animation, so it has to be short.</summary>
    [Theory]
    [InlineData("two more waves", 0, 2, 1.1)]
    [InlineData("a won mission, and the next begun", 1, 1, 3.1)]
    public void PlaysWhatWasAchievedSinceTheLastVisit(string why, int missions, int waves, double seconds)
    {
        _game.RunTicks(2);
        Assert.Equal(Waves(0), Progress);
        Win(missions, waves);
        Reopen();
        Assert.True(IsBlocked, why);
        // The new screen must start from an older count, or there would be nothing to play. Sixty
        // ticks make a second, so 1.1 seconds are 66 ticks, and by then the final count must stand
        // there.
        Assert.NotEqual(Waves(waves), Progress);
        _game.RunTicks((int)(seconds * 60));
        Assert.False(IsBlocked, why);
        Assert.Equal(Waves(waves), Progress);
        Assert.StartsWith($"{missions + 1}. ", Menu.GetBelow<UIMissionCard>()!.SceneObject.Find("Words/Title")!.Get<Text>()!.Content);
        Reopen();
        Assert.False(IsBlocked, "it has been seen");
    }

    [Fact]
    public void NothingIsCelebratedThatAnotherPlayerHasWon()
    {
        // Index 99 lies beyond the progress of this campaign, as if the record had been left by
        // another profile. The menu must then show the real progress at once.
        Get<ILocalDataProvider>().Set("UILastDisplayedMission", new UILastDisplayedMission { Index = 99, WavesPassed = 2 });
        Reopen();
        Assert.False(IsBlocked);
        Assert.Equal(Waves(0), Progress);
    }

    [Fact]
    public void TheLastMissionStaysThereAsAWonOne()
    {
        Assert.Equal("NEXT MISSION", Word());
        // Winning as many missions as there are leaves no next one, so the card has to keep
        // showing the last with another word.
        Win(Campaign.GetProgress().Missions.Count, 0);
        Reopen();
        Assert.Equal("WON", Word());

        string Word() => Menu.GetBelow<UIMissionCard>()!.SceneObject.Find("Words/Word")!.Get<Text>()!.Content;
    }

    [Fact]
    public void LeavingInTheMiddleEndsTheShow()
    {
        Win(1, 0);
        Reopen();
        Assert.True(IsBlocked);
        _game.Run(() => Get<IUIService>().ShowAsync<UIDailyRewardScreen>().Forget());
        _game.RunUntilScreen<UIDailyRewardScreen>();
        // Coming back must show the final state after a single tick, without the rest of the
        // animation and without the blocker.
        _game.Run(() => Get<IUIService>().ShowPrevious());
        _game.RunTicks(1);
        Assert.False(IsBlocked);
        Assert.Equal(Waves(0), Progress);
    }

    [Fact]
    public void HeroTurnsWithTheFinger()
    {
        _game.RunTicks(2);
        var hero = _game.World.Scenes.Single<CharacterSelectionView>().GetBelow<UnitView>()!.Transform;
        var before = hero.Rotation;
        var pointers = _game.World.Pointers;
        var middle = _game.World.Canvases.ScreenSize / 2;
        pointers.Down(0, middle);
        // The finger moves by exactly one inch, whatever the density of the screen, and that has
        // to turn the hero by about 90 degrees.
        pointers.Move(0, middle + new Vector2(_game.World.Device.DotsPerInch, 0));
        _game.RunTicks(1);
        Assert.InRange(Angles.Between(before, hero.Rotation), 80, 100);
    }

    /// <summary>
    /// Escape only presses what the pointer could press, too: nothing under a blocker, and nothing that leaves the menu
    /// itself.
    /// </summary>
    [Fact]
    public void EscapeClosesTheWindowInFrontThenTheScreen()
    {
        _game.Press("Heroes");
        _game.RunUntilScreen<UIHeroesMenuScreen>();
        _game.RunTicks(2);
        PressEscape();
        _game.RunUntilScreen<UIMainScreen>();
        _game.Press("Settings");
        var settings = Menu.GetBelow<UISettingsModalWindow>(inactive: true)!;
        var blocker = Menu.SceneObject.Find("Poster")!.Find("Blocker")!;
        // With the blocker on, Escape must leave the settings open. Only when it is off again does
        // the same key close them, and one more press must not leave the menu, which has nothing
        // behind it.
        _game.Run(() => blocker.Active = true);
        PressEscape();
        Assert.True(settings.IsShown);
        _game.Run(() => blocker.Active = false);
        PressEscape();
        Assert.False(settings.IsShown);
        PressEscape();
        Assert.True(Menu.IsWorking);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoIsShortOfEnergyIsOfferedSome(bool isPaid)
    {
        var currencies = Get<CurrencyService>();
        // The player starts with 60 energy and 50 gems. Taking 56 leaves 4, too few to play, so
        // Play opens the offer instead of a battle.
        _game.Run(() => currencies.Deduct("ENERGY", 56));
        _game.Press("Play");
        var offer = Menu.GetBelow<UIEnergyOfferModal>()!;
        Assert.True(offer.ModalWindow.IsShown);
        // A button that costs something ignores presses until the player had time to read it.
        _game.RunTicks(90);
        if (isPaid)
            _game.World.Pointers.Tap((UiRect)offer.GetBelow<UICurrencySpendButton>()!.Transform);
        else
            _game.World.Pointers.Tap((UiRect)offer.SceneObject.Find("Card/Ways/Poster/Press")!.Transform);
        _game.RunUntil(() => !offer.ModalWindow.IsShown);
        var config = GameContent.All.LoadNow<EnergyOfferConfig>("configs/energy-offer");
        // The amounts come from the same config that the offer uses, so only the 4 and the 50
        // depend on the starting balance.
        Assert.Equal(4 + (isPaid ? config.EnergyRestoreForPurchase : config.EnergyRestoreForAd), currencies.Get("ENERGY").Count);
        Assert.Equal(50 - (isPaid ? config.CurrencyPrice.Count : 0), currencies.Get("HARD_CURRENCY").Count);
        Assert.False(offer.ModalWindow.IsShown);
        _game.Press("Play");
        _game.RunUntil(() => _game.IsPlaying);
    }

    [Fact]
    public void TimerOfFullEnergyStaysHiddenAfterAnotherScreen()
    {
        _game.Press("Heroes");
        _game.RunUntilScreen<UIHeroesMenuScreen>();
        PressEscape();
        _game.RunUntilScreen<UIMainScreen>();
        Assert.False(Menu.GetBelow<UIEnergyRecoveryTimer>()!.SceneObject.Find("Timer")!.ActiveInScene);
    }

    [Fact]
    public void TheTimerMovesNothingBesideItAndLeavesNoGapWhenEnergyIsFull()
    {
        // Energy that isn't full makes the timer count, and its text changes with the seconds.
        _game.Run(() => Get<CurrencyService>().Deduct("ENERGY", 5));
        Reopen();
        var timer = Menu.GetBelow<UIEnergyRecoveryTimer>()!;
        var icon = (UiRect)timer.SceneObject.Find("Icon")!.Transform;
        // Collects the place of the icon once a second, rounded to a tenth. A set keeps equal
        // values once, so a single entry after twelve seconds means that the icon has never moved.
        var places = new HashSet<double>();
        for (var seconds = 0; seconds < 12; seconds++)
        {
            places.Add(Math.Round(icon.Position.X, 1));
            _game.RunTicks(60);
        }

        Assert.Single(places);
        _game.Run(() => Get<CurrencyService>().Add("ENERGY", 5));
        _game.RunTicks(130);
        var (pill, count) = ((UiRect)timer.Transform, (UiRect)timer.SceneObject.Find("Count")!.Transform);
        // With the timer gone, the space left of the icon must equal the space right of the count,
        // or the pill would look as if something were missing.
        Assert.Equal(icon.Corners.LowerLeft.X - pill.Corners.LowerLeft.X, pill.Corners.LowerRight.X - count.Corners.LowerRight.X, 0.1f);
    }

    [Fact]
    public void WhoHasClosedAPosterTooEarlyMayTryAgain()
    {
        var coins = Get<CurrencyService>().Get("SOFT_CURRENCY").Count;
        _game.World.Pointers.Tap((UiRect)Menu.SceneObject.Find("Bonus/Press")!.Transform);
        _game.RunUntil(() => _game.World.Scenes.All<PosterPanel>().Count == 1);
        // Counted just before the press, so that exactly one more start proves that closing makes
        // one sound and not two.
        var before = Sounds();
        _game.Press("Close");
        Assert.Equal(before + 1, Sounds());
        _game.RunUntil(() => Menu.GetBelow<UIDialogWindow>() is not null);
        _game.Press("Confirm");
        _game.RunUntil(() => Get<CurrencyService>().Get("SOFT_CURRENCY").Count > coins);

        int Sounds() => Get<AudioService>().Fx.GetAllBelow<SoundSource>().Sum(source => source.Starts);
    }

    private void PressEscape()
    {
        // The key goes down and up again, with ticks after each, so that the next call is a new
        // press and not a key still held.
        foreach (var isDown in (bool[])[true, false])
        {
            _game.World.Input.Write("<Keyboard>/escape", isDown);
            _game.RunTicks(2);
        }
    }

    private string Progress => Menu.GetAllBelow<Text>().First(text => text.SceneObject is { Name: "Count", Parent.Name: "Waves" }).Content;

    /// <summary>
    /// Takes the mission that is current at the time of the call. After Win(1, 1) that is the
    /// second one, with its own total.
    /// </summary>
    private string Waves(int passed) => $"Waves {passed}/{Campaign.GetProgress().CurrentMission.TotalWaves}";

    private bool IsBlocked => Menu.SceneObject.Find("Celebration")!.Active;

    private T Get<T>() where T : class => _game.World.Container.Resolve<T>();

    private void Win(int missions, int waves) => _game.Run(() =>
    {
        // The current mission is looked up in each round, because passing all its waves moves the
        // campaign on. Win(1, 1) completes the first mission and then passes one wave of the
        // second.
        for (var i = 0; i < missions; i++)
            Campaign.UpdateProgress(Campaign.GetProgress().CurrentMission.TotalWaves);
        Campaign.UpdateProgress(waves);
    });

    /// <summary>Creates a new screen, as after a battle.</summary>
    private void Reopen()
    {
        _game.Run(() =>
        {
            Get<IUIService>().HideAll();
            Get<IUIService>().ShowAsync<UIMainScreen>().Forget();
        });
        _game.RunUntilScreen<UIMainScreen>();
        _game.RunTicks(2);
    }
}
