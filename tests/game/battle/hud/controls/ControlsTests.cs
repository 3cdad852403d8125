/*
 * Drives the battle controls of a running test battle and checks what the hero or the screen does
 * in answer. xUnit builds a new instance for each test case, so every case starts with its own
 * battle, hero and input panel, and Dispose ends that battle. A test changes something inside
 * _game.Run (a tap, a finger, a key, the mouse or the hero's state), lets time pass with RunTicks
 * or _battle.Run where the result needs it, and then reads events of UnitNetworkInput or
 * PlayerInput, or the state of scene objects. Handlers are attached before the input is sent,
 * since they only record what is raised afterwards.
 */
namespace Vortane.Tests;

/// <summary>The controls on the screen, in a battle of the real game.</summary>
public sealed class ControlsTests : IDisposable
{
    private readonly TestBattle _battle = new();
    private readonly TestGame _game;
    private readonly UnitNetwork _hero;
    private readonly UIPlayerInputMediator _panel;

    public ControlsTests()
    {
        // _battle already exists here, because field initialisers run before the constructor body.
        // The hero and the panel are looked up in the server's own game, so changes to State act
        // directly on the side that hosts the battle.
        _game = _battle.Server;
        _hero = TestBattle.Hero(_game);
        _panel = _game.World.Scenes.Single<UIPlayerInputMediator>();
        _battle.Run(0.5);
    }

    private UnitNetworkState State => _hero.UnitNetworkState;

    public void Dispose() => _battle.Dispose();

    /// <summary>
    /// The handlers write to one shared list, and the whole list is compared. A button that raises
    /// the wrong event, or raises its own twice, fails just like one that stays silent.
    /// </summary>
    [Theory]
    [InlineData("Ability", "ability 0")]
    [InlineData("ExtraAbility", "ability 1")]
    [InlineData("Ultimate", "ultimate")]
    [InlineData("Dodge", "dodge")]
    [InlineData("Reload", "reload")]
    public void ATapActsInTheSameTick(string button, string expected)
    {
        var (heard, input) = (new List<string>(), _hero.UnitNetworkInput);
        input.AbilityExecuting += index => heard.Add($"ability {index}");
        input.UltimateExecuting += () => heard.Add("ultimate");
        input.DodgeExecuting += () => heard.Add("dodge");
        input.ReloadExecuting += () => heard.Add("reload");
        // Ultimate and Reload can't be pressed in a fresh battle, as TheButtonsFollowTheHero
        // shows. Full energy and a count of 5 make them usable, so one setup serves the five
        // cases.
        _game.Run(() => (State.Energy, State.PatronsCount) = (State.MaxEnergy, 5));
        _game.Run(() => _game.World.Pointers.Tap(Find(button)));
        // Exactly one tick passes between the tap and the check. An action that came a tick later
        // would leave the list empty.
        _game.RunTicks(1);
        Assert.Equal([expected], heard);
    }

    [Fact]
    public void KeysAreCalledByWhatStandsOnThem()
    {
        ((TestDevice)_game.World.Device).LettersOnKeys['w'] = 'z';
        // The letter is swapped before the stick is copied, and the label is read from the fresh
        // copy. The key 'w' carries 'z' and is shown as the capital "Z", while 's' has no entry of
        // its own here and keeps "S".
        _game.Run(() =>
        {
            var stick = _game.World.Copy(GameContent.All.LoadNow<SceneObject>("battle/hud/input/stick"));
            Assert.Equal("Z", stick.Find("W")!.Get<Text>()!.Content);
            Assert.Equal("S", stick.Find("S")!.Get<Text>()!.Content);
        });
    }

    /// <summary>
    /// The alpha is compared with the one found at the start, not with a fixed number. After 2
    /// seconds of walking and 5 of standing it is unchanged, so waiting doesn't count as practice.
    /// After 5 more seconds of walking it is 0, except on a phone, where the stick stays as it was.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheStickGoesWhenTheKeysAreKnownUnlessAThumbNeedsIt(bool isPhone)
    {
        ((TestDevice)_game.World.Device).IsMobile = isPhone;
        var stick = _panel.MoveJoystick.Get<CanvasGroup>()!;
        var usual = stick.Alpha;
        Walk(2);
        _battle.Run(5);
        Assert.Equal(usual, stick.Alpha);
        Walk(5);
        Assert.Equal(isPhone ? usual : 0, stick.Alpha);

        // Holds the key down for the given time and then lets it go, so that no walking leaks into
        // the pause that follows.
        void Walk(double seconds)
        {
            _game.Run(() => _game.World.Input.Write("<Keyboard>/w", true));
            _battle.Run(seconds);
            _game.Run(() => _game.World.Input.Write("<Keyboard>/w", false));
        }
    }

    [Fact]
    public void TwoQuickTapsBesideTheButtonsAreADodge()
    {
        var dodges = 0;
        _hero.UnitNetworkInput.DodgeExecuting += () => dodges++;
        // The point is given as a share of the screen, so it moves with the size of the device. It
        // must stay clear of the buttons, or the taps would press one of them instead.
        var free = new Vector2(_game.World.Device.Width * 0.7f, _game.World.Device.Height * 0.6f);
        _game.Run(() => _game.World.Pointers.Tap(free));
        // Half a second is too long for a pair, so the second tap doesn't complete a dodge but can
        // begin a new pair. The third follows it after 0.1 seconds, and these two make the single
        // dodge.
        _battle.Run(0.5);
        _game.Run(() => _game.World.Pointers.Tap(free));
        _battle.Run(0.1);
        Assert.Equal(0, dodges);
        _game.Run(() => _game.World.Pointers.Tap(free));
        _battle.Run(0.1);
        Assert.Equal(1, dodges);
    }

    /// <summary>
    /// The steps build on each other: each one changes a single condition and checks the button
    /// that depends on it. No ticks are run between a change and its check, so a button must have
    /// followed by the time Run returns.
    /// </summary>
    [Fact]
    public void TheButtonsFollowTheHero()
    {
        Button ability = Find("Ability").Get<Button>()!, reload = Find("Reload").Get<Button>()!, dodge = Find("Dodge").Get<Button>()!, ultimate = Find("Ultimate").Get<Button>()!;
        // The order is ability, reload, dodge, ultimate. At the start there is nothing to reload
        // and not enough energy for the ultimate.
        Assert.Equal((true, false, true, false), (ability.Interactable, reload.Interactable, dodge.Interactable, ultimate.Interactable));
        Assert.Same(_hero.ImpactRoster!.Abilities[0].Data.Config!.Icon, Find("Ability").SceneObject.Find("Icon")!.Get<Image>()!.Sprite);

        _game.Run(() => _hero.UnitNetworkInput.ExecuteAbility(0));
        Assert.False(ability.Interactable);
        _game.Run(() => State.PatronsCount = 5);
        Assert.True(reload.Interactable);
        _game.Run(() => State.BehaviourState = BehaviourState.Reload);
        Assert.False(reload.Interactable);
        // The reload has to run to its end, because only then is the count restored. The button
        // stays off during the reload for one reason and after it for another.
        _battle.RunUntil(() => State.BehaviourState == BehaviourState.None);
        Assert.False(reload.Interactable, "the magazine is full again");

        _game.Run(() => State.Stamina = 10);
        Assert.False(dodge.Interactable);
        _game.Run(() => State.Energy = State.MaxEnergy);
        Assert.True(ultimate.Interactable);
        _game.Run(() => _hero.UnitNetworkInput.ExecuteUltimate());
        Assert.False(ultimate.Interactable);
        // The wait ends at the first moment the button can be pressed. The cooldown must be zero
        // right then, which catches a button that comes back too early.
        _battle.RunUntil(() => ability.Interactable);
        Assert.Equal(TimeSpan.Zero, _hero.ImpactRoster.Abilities[0].RemainingCooldown);
    }

    [Fact]
    public void WhatTheHeroWouldSetOffIsMarkedUntilTheRobotGoes()
    {
        var (robot, content) = (_battle.Spawn("picker", new(0, 0, 6)), _game.World.Content);
        // The sign starts out hidden, so the search has to include inactive objects.
        var sign = _panel.GetBelow<AbilityButtonDetonation>(inactive: true)!.SceneObject.Find("Lit")!;
        // EndTime is a moment on the clock, not a length. It is set far ahead so that the effect
        // outlasts the test, and the sign can later go out only because the robot is gone.
        _game.Run(() => robot.ServerAddUnitEffect(new UnitEffectState { Config = content.LoadNow<UnitEffectConfig>("configs/effects/burning"), EndTime = 1000 }));
        _battle.Run(0.1);
        // A burning robot alone lights nothing: the ability of the first hero doesn't react to it.
        Assert.False(sign.Active);

        // Changing the config swaps the hero's abilities in place. The new icon proves that the
        // swap reached the button before the sign is judged.
        _game.Run(() => State.UnitConfig = content.LoadNow<UnitConfig>("configs/units/gesa"));
        _battle.Run(0.1);
        Assert.Same(content.LoadNow<Sprite>("icons/abilities/wet-floor"), Find("Ability").SceneObject.Find("Icon")!.Get<Image>()!.Sprite);
        Assert.True(sign.Active);
        _game.Run(() => robot.SceneObject.Destroy());
        _battle.Run(0.1);
        Assert.False(sign.Active);
    }

    /// <summary>
    /// With D as the duration of the soup, the first checks fall at 1 second, where the sign is
    /// full, and at D - 1, where it is half faded. The second helping arrives then and sets a new
    /// end D seconds later. After 2 seconds the sign is full again, and after D + 0.5 it has gone.
    /// </summary>
    [Fact]
    public void TheSignOfAnEffectFadesTowardsItsEndUnlessItComesAgain()
    {
        var shown = _game.World.Scenes.Single<HudMediator>().UnitEffects.SceneObject.Find("First")!.Get<CanvasGroup>()!;
        var soup = _game.World.Content.LoadNow<UnitEffectConfig>("configs/effects/soup");
        // Reads the clock at each call, so a second helping ends later than the first instead of
        // sharing its end.
        void Give() => _game.Run(() => _hero.ServerAddUnitEffect(new UnitEffectState { Config = soup, EndTime = (float)_game.World.Clock.Now + soup.Duration }));
        Give();
        _battle.Run(1);
        Assert.Equal(1, shown.Alpha);
        _battle.Run(soup.Duration - 2);
        Assert.InRange(shown.Alpha, 0.2f, 0.8f);
        Give();
        _battle.Run(2);
        Assert.Equal(1, shown.Alpha);
        _battle.Run(soup.Duration - 1.5);
        Assert.Equal(0, shown.Alpha, 0.01f);
    }

    [Fact]
    public void AStreakIsCountedUntilItIsOver()
    {
        var (streak, shown) = (_battle.Services.Resolve<KillStreakState>(), _game.World.Scenes.Single<UiKillStreak>());
        // Four calls with four different first arguments, 0 to 3, give "x4".
        for (var i = 0u; i < 4; i++)
            _game.Run(() => streak.AddCount(i, 0));
        Assert.Equal("x4", shown.SceneObject.Find("Root/Count")!.Get<Text>()!.Content);
        Assert.True(shown.SceneObject.Find("Root")!.Active);
        _battle.RunUntil(() => !shown.SceneObject.Find("Root")!.Active);
    }

    /// <summary>On this side's clock, the last one is not over yet.</summary>
    [Fact]
    public void ANewStreakIsNotShownWithTheNumberOfTheLast()
    {
        var (streak, shown) = (_battle.Services.Resolve<KillStreakState>(), _game.World.Scenes.Single<UiKillStreak>());
        for (var i = 0u; i < 4; i++)
            _game.Run(() => streak.AddCount(i, 0));
        // The reset comes while the count of four is still on show, and a single new count
        // follows. If the old number were carried over, the display would still be running with
        // it; after 3 seconds it must be off.
        _game.Run(streak.ResetStreak);
        _game.Run(() => streak.AddCount(4, 0));
        _battle.Run(3);
        Assert.False(shown.SceneObject.Find("Root")!.Active);
    }

    [Fact]
    public void WhatAnAbilityWouldDoIsShownWhileItsKeyIsHeld()
    {
        var sight = _hero.View!.GetBelow<WeaponSight>()!.SceneObject;
        // The marks are hidden until an ability is aimed, so inactive ones are collected too. The
        // list is taken once and asked again at each check.
        var marks = _hero.View.GetAllBelow<ImpactEffectPredictionView>(inactive: true);
        // Compares marks and sight as a pair, because they exclude each other: at most one is on
        // at a time, and for a fallen hero neither is.
        void Check(string when, bool isMarked, bool isSight) =>
            Assert.True((isMarked, isSight) == (marks.Exists(mark => mark.SceneObject.Active), sight.Active), when);
        void Press(bool isDown)
        {
            _game.Run(() => _game.World.Input.Write("<Keyboard>/2", isDown));
            _game.RunTicks(2);
        }

        Check("before", false, true);
        Press(true);
        Check("held", true, false);
        // Letting go casts the ability and starts its cooldown. That is why the next press shows
        // no marks and leaves the sight on.
        Press(false);
        _battle.Run(1);
        Check("cast", false, true);
        Press(true);
        Check("still cooling down", false, true);
        Press(false);

        // The key has to be pressed with the ability ready, otherwise the marks would be missing
        // because of the cooldown and the fall of the hero would prove nothing.
        _battle.RunUntil(() => _hero.ImpactRoster!.Abilities[0].CanExecute);
        Press(true);
        _game.Run(() => State.Health = 0);
        _battle.Run(0.5);
        Check("down", false, false);
        // Releasing the key after the fall must not bring the sight back, though a release does so
        // for a hero who stands.
        Press(false);
        Check("let go", false, false);
    }

    /// <summary>
    /// The same finger presses the same button for the same second twice, and only the place where
    /// it is lifted differs. The second half proves that the first count of 0 comes from the cross
    /// and not from a press that never worked.
    /// </summary>
    [Fact]
    public void AFingerLiftedOverTheCrossCastsNothing()
    {
        var (ability, cast) = ((AbilityButton)_panel.AbilityButton, 0);
        _hero.UnitNetworkInput.AbilityExecuting += _ => cast++;
        ability.Cancellable!.IsCancellable = true;
        var button = Middle(Find("Ability"));
        _game.Run(() => _game.World.Pointers.Down(3, button));
        _battle.Run(1);
        var cross = Middle((UiRect)ability.SceneObject.Find("Cancel")!.Transform);
        _game.Run(() => _game.World.Pointers.Up(3, cross));
        _battle.Run(0.2);
        Assert.Equal(0, cast);

        _game.Run(() => _game.World.Pointers.Down(3, button));
        _battle.Run(1);
        _game.Run(() => _game.World.Pointers.Up(3, button));
        _battle.Run(0.2);
        Assert.Equal(1, cast);
    }

    /// <summary>
    /// The button goes with the hero's health and comes back with it. Once the battle is finished,
    /// a further change of health, from 50 to 60, must not bring it back.
    /// </summary>
    [Fact]
    public void NothingTakesATouchWhileTheHeroLiesOrWhenAllIsOver()
    {
        var button = Find("Dodge").SceneObject;
        _game.Run(() => State.Health = 0);
        Assert.False(button.ActiveInScene);
        _game.Run(() => State.Health = 50);
        Assert.True(button.ActiveInScene);
        _game.Run(() => _game.World.Scenes.Single<UIBattleMediator>().EnableFinishedGameplayMode());
        _battle.Run(1);
        _game.Run(() => State.Health = 60);
        _battle.Run(1);
        Assert.False(button.ActiveInScene);
    }

    [Theory]
    [InlineData(0, 0, "Ready: the way is divided from the middle")]
    [InlineData(1, -500, "far to the left is the last one")]
    public void AnEmotionIsChosenWithOneStroke(int place, float way, string why)
    {
        // -1 stands for no choice, since a real choice is an index from 0 up.
        var heard = -1;
        var input = _game.World.Scenes.Single<PlayerInput>();
        input.Emotion.Add(index => heard = index);
        var emotions = Middle((UiRect)_panel.GetBelow<UIPlayerEmotionInput>()!.Transform);
        _game.Run(() => _game.World.Pointers.Down(3, emotions));
        // A tick between down and up lets the press be seen before the finger is lifted at another
        // place.
        _game.RunTicks(1);
        _game.Run(() => _game.World.Pointers.Up(3, emotions + new Vector2(way, 0)));
        _game.RunTicks(1);
        // place only picks the expected index. A stroke of length 0 gives 3, and any other place
        // expects 7.
        Assert.True(heard == (place == 0 ? 3 : 7), $"{why}: {heard}");
    }

    /// <summary>The mouse turns the hero, so it can't press buttons.</summary>
    [Fact]
    public void WithItsKeyHeldTheMouseChoosesAnEmotion()
    {
        var (heard, yaw, input) = (-1, _hero.UnitNetworkInput.YRotation, _game.World.Input);
        _game.World.Scenes.Single<PlayerInput>().Emotion.Add(index => heard = index);
        _game.Run(() => input.Write("<Keyboard>/e", true));
        _game.RunTicks(2);
        // While the key is held, mouse movement belongs to the choice and must not reach the hero.
        // At the 0.1 per unit measured below, 5000 and -90 would otherwise have turned the hero by
        // 491. The choice is made when the key is let go, here index 1.
        _game.Run(() => input.Write("<Mouse>/delta", new Vector2(5000, 0)));
        _game.RunTicks(2);
        _game.Run(() => input.Write("<Mouse>/delta", new Vector2(-90, 0)));
        _game.RunTicks(2);
        _game.Run(() => input.Write("<Keyboard>/e", false));
        _game.RunTicks(2);
        Assert.Equal((1, yaw), (heard, _hero.UnitNetworkInput.YRotation));
        // With the key released the mouse turns the hero again: 100 units give 10.
        _game.Run(() => input.Write("<Mouse>/delta", new Vector2(100, 0)));
        _game.RunTicks(1);
        Assert.Equal(yaw + 10, _hero.UnitNetworkInput.YRotation, 0.01f);

        // While the game asks whether to leave, no emotion can be chosen.
        heard = -1;
        // The order matters: the question opens while the emotion key is still down, and the key
        // is let go afterwards. That late release would normally send the choice.
        foreach (var (key, isDown) in new[] { ("e", true), ("escape", true), ("escape", false), ("e", false) })
        {
            _game.Run(() => input.Write($"<Keyboard>/{key}", isDown));
            _game.RunTicks(2);
        }

        Assert.Equal(-1, heard);
    }

    /// <summary>
    /// The middle is the mean of two opposite corners: (100, 50) and (300, 150) give (200, 100).
    /// Pointers take two coordinates, so the depth is dropped.
    /// </summary>
    private static Vector2 Middle(UiRect rect)
    {
        var middle = (rect.Corners.LowerLeft + rect.Corners.UpperRight) / 2;
        return new(middle.X, middle.Y);
    }

    /// <summary>
    /// Finds hidden buttons too. Single throws if the name is missing or occurs twice, so a renamed
    /// button fails here and not in a later check.
    /// </summary>
    private UiRect Find(string button) => (UiRect)_panel.GetAllBelow<Button>(inactive: true).Single(found => found.SceneObject.Name == button).Transform;
}
