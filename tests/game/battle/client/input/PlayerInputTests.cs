/*
 * Writes raw values for keys, mouse, gamepad, touch controls and pointers into a game's input and
 * checks what reaches the hero's network input and actions. Most tests use a TestBattle whose
 * server also has a player's hero, so that input, camera and hero are in one game. Writes happen
 * inside game.Run, and mostly take effect in the ticks that follow. Other tests look at the edges
 * of this way: keys held while the hero cannot act, presses that come too early, and the stick on
 * the screen.
 */
namespace Vortane.Tests;

/// <summary>The whole way from the player's keys to the hero.</summary>
public sealed class PlayerInputTests
{
    [Fact]
    public void KeysAndMouseSteerTheHero()
    {
        using var battle = new TestBattle();
        var (game, hero) = (battle.Server, TestBattle.Hero(battle.Server));
        var (input, camera) = (hero.UnitNetworkInput, game.World.Scenes.Single<BattleCamera>());
        var yaw = input.YRotation;

        game.Run(() => game.World.Input.Write("<Keyboard>/w", true));
        battle.Run(0.5);
        Assert.Equal(Vector2.UnitY, input.Move);
        // The speed is measured along the direction she looks in, so this fails if W moves her
        // along the world's axis instead.
        Assert.True(Vector3.Dot(hero.PhysicsBody.Velocity, Vector3.UnitZ.RotateY(yaw)) > 4);

        game.Run(() => game.World.Input.Write("<Mouse>/delta", new Vector2(300, 50)));
        game.RunTicks(1);
        // 300 units of mouse movement to the side turn her by 30 degrees, a tenth of a degree
        // each. The 50 upwards must not change the turn, and the camera has to follow in the same
        // tick.
        Assert.Equal((yaw + 30, yaw + 30), (input.YRotation, camera.YRotation));

        // A menu opens over the battle: a held key no longer moves the hero.
        game.Run(() => game.World.Scenes.Single<PlayerInput>().SceneObject.Active = false);
        Assert.Equal(Vector2.Zero, input.Move);
        game.Run(() => game.World.Scenes.Single<PlayerInput>().SceneObject.Active = true);

        // No matter how long the key is then held.
        game.Run(() => game.World.Input.Write("<Keyboard>/space", true));
        game.RunTicks(1);
        // Space is never let go here, so the dodge must start on the press and not on the release.
        Assert.Equal(UnitActionTypes.Dodge, hero.CurrentUnitActionType);
    }

    [Fact]
    public void AGamepadSteersTheHeroAlone()
    {
        using var battle = new TestBattle();
        var (game, hero) = (battle.Server, TestBattle.Hero(battle.Server));
        var (input, heard) = (hero.UnitNetworkInput, new List<string>());
        input.AbilityExecuting += index => heard.Add($"ability {index}");
        input.UltimateExecuting += () => heard.Add("ultimate");
        input.DodgeExecuting += () => heard.Add("dodge");
        input.ReloadExecuting += () => heard.Add("reload");
        var yaw = input.YRotation;
        Push("leftStick", new(0, 0.6f));
        Push("rightStick", Vector2.UnitX);
        battle.Run(0.5);
        // The stick was pushed only 0.6 of the way, yet Move has full length: it gives a
        // direction, not a speed.
        Assert.Equal(Vector2.UnitY, input.Move);
        // Half a second at full deflection turns her by about 90 degrees, so by 180 a second; 5
        // degrees either way are allowed for frames and steps.
        Assert.Equal(90, input.YRotation - yaw, 5f);
        Push("leftStick", Vector2.Zero);
        Push("rightStick", Vector2.Zero);
        game.RunTicks(1);
        Assert.Equal(Vector2.Zero, input.Move);

        foreach (var button in new[] { "buttonEast", "buttonWest", "dpad/left", "dpad/right", "dpad/up" })
        {
            // Each button starts with full energy and 5 patrons, so that none fails for what an
            // earlier one has used up.
            game.Run(() => (hero.UnitNetworkState.Energy, hero.UnitNetworkState.PatronsCount) = (hero.UnitNetworkState.MaxEnergy, 5));
            Push(button, Vector2.UnitX);
            battle.Run(0.1);
            Push(button, Vector2.Zero);
            // The action has to end before the next button, or that press would fall into the
            // middle of it.
            battle.Run(4);
        }

        Assert.Equal(["dodge", "reload", "ability 0", "ability 1", "ultimate"], heard);

        void Push(string control, Vector2 value) => game.Run(() => game.World.Input.Write($"<Gamepad>/{control}", value));
    }

    [Theory]
    [InlineData("stunned")]
    [InlineData("in the menu")]
    public void KeysThatArePressedInVainCountWhenTheHeroCanWalkAgain(string why)
    {
        using var battle = new TestBattle();
        var (game, hero) = (battle.Server, TestBattle.Hero(battle.Server));
        Set(isHeldUp: true);
        // W goes down while she cannot walk and is not pressed again. The second check passes only
        // if the game looks at keys that are held, not just at new presses.
        game.Run(() => game.World.Input.Write("<Keyboard>/w", true));
        battle.Run(0.2);
        Assert.Equal(Vector2.Zero, hero.UnitNetworkInput.Move);
        Set(isHeldUp: false);
        battle.Run(0.2);
        Assert.True(hero.UnitNetworkInput.Move == Vector2.UnitY, why);

        void Set(bool isHeldUp) => game.Run(() =>
        {
            if (why == "stunned")
                hero.UnitNetworkState.BehaviourState = isHeldUp ? BehaviourState.Stun : BehaviourState.None;
            else
                game.World.Scenes.All<PlayerInput>(inactive: true).Single().SceneObject.Active = !isHeldUp;
        });
    }

    [Fact]
    public void KeysThatWereHeldBeforeTheHeroCameCountToo()
    {
        using var game = TestGame.InMenu();
        // The key goes down in the menu, before there is a battle or a hero to hear it, and stays
        // down while the game is hosted.
        game.Run(() => game.World.Input.Write("<Keyboard>/w", true));
        game.Host();
        game.RunUntil(() => game.IsPlaying);
        game.RunTicks(10);
        Assert.Equal(Vector2.UnitY, TestBattle.Hero(game).UnitNetworkInput.Move);
    }

    [Theory]
    [InlineData(0.1, "pressed ability", "tapped: it is cast")]
    [InlineData(61, "pressed canceled", "held for ever: it is not")]
    public void AnAbilityIsCastWhenItsButtonIsLetGo(double seconds, string expected, string why)
    {
        using var battle = new TestBattle();
        var input = battle.Server.World.Scenes.Single<PlayerInput>();
        var heard = new List<string>();
        input.AbilityPressed.Add(() => heard.Add("pressed"));
        input.AbilityCanceled.Add(() => heard.Add("canceled"));
        input.Ability.Add(() => heard.Add("ability"));
        // A fall releases all keys.
        battle.Server.Run(() => battle.Services.Resolve<IInvincibleService>().SetInvincible(TestBattle.Hero(battle.Server), TimeSpan.FromMinutes(2)));

        battle.Server.Run(() => battle.Server.World.Input.Write("<Mobile>/Ability", true));
        battle.Run(seconds);
        // After 61 seconds the press is already over although the button is still down, so the
        // cancel does not wait for the release.
        Assert.Equal(seconds < 60, input.IsAbilityPressed);
        battle.Server.Run(() => battle.Server.World.Input.Write("<Mobile>/Ability", false));
        battle.Run(0.1);
        // Comparing the joined list checks the order too, and that a cancelled press casts nothing
        // when the button is let go.
        Assert.True(expected == string.Join(' ', heard) && !input.IsAbilityPressed, $"{why}: {string.Join(' ', heard)}");
    }

    /// <summary>
    /// Offsets are in pixels from the middle of a stick 100 wide, so the edge is 50 away. A finger
    /// about 40 away already gives full length, and only the direction is left: 10 degrees to the
    /// left is (-0.1736, 0.9848).
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, "the middle")]
    [InlineData(0, 49, 0, 1, "the upper edge is more than far enough")]
    [InlineData(-1.7f, 40, 0, 1, "2.4 degrees beside straight ahead are straight ahead")]
    [InlineData(-5.3f, 40, -0.1736f, 0.9848f, "7.6 degrees are 10")]
    public void AStickOnTheScreenSnaps(float x, float y, float expectedX, float expectedY, string why)
    {
        using var world = new World();
        // No row expects (1, 1), so a stick that sends nothing fails, even in the row where the
        // finger is in the middle.
        var last = Vector2.One;
        world.Stand<Canvas>(Stick).GetBelow<FixedJoystick>()!.JoystickDragEvent.Add(value => last = value);
        world.RunTicks(1);
        world.Pointers.Down(0, new Vector2(500 + x, 500 + y));
        world.RunTicks(1);
        Assert.True(Vector2.Distance(last, new Vector2(expectedX, expectedY)) < 0.002f, $"{why}: {last}");
        world.Pointers.Up(0, new Vector2(500 + x, 500 + y));
        world.RunTicks(1);
        Assert.Equal(Vector2.Zero, last);
    }

    [Fact]
    public void AFingerOnTheStickWalksUntilItsPanelGoes()
    {
        using var battle = new TestBattle();
        var (game, hero) = (battle.Server, TestBattle.Hero(battle.Server));
        FixedJoystick stick = null!;
        game.Run(() => stick = game.World.Stand<Canvas>(Stick).GetBelow<FixedJoystick>()!);
        battle.Run(0.1);
        // The finger is 49 to the right of the middle and is never lifted, so only the panel going
        // away can end the walk.
        game.Run(() => game.World.Pointers.Down(3, new Vector2(549, 500)));
        battle.Run(0.1);
        Assert.True(hero.UnitNetworkInput.Move.Near(Vector2.UnitX));
        game.Run(() => stick.SceneObject.Active = false);
        battle.Run(0.1);
        Assert.Equal(Vector2.Zero, hero.UnitNetworkInput.Move);
    }

    /// <summary>Its middle is at 500, 500.</summary>
    private const string Stick = """
        {
          "place": "fill", "components": [{ "type": "Canvas", "order": 50 }, { "type": "PointerCatcher" }],
          "children": [{
            "name": "Stick", "place": "bottom left", "width": 100, "height": 100, "anchoredPosition": [450, 450],
            "components": [
              { "type": "HitArea" }, { "type": "FixedJoystick", "container": "#Stick" }, { "type": "OnScreenControlVector2", "path": "<Mobile>/Stick" },
              { "type": "OnScreenControlJoystickAdapter" }
            ]
          }]
        }
        """;

    /// <summary>A press slightly too early still counts.</summary>
    [Theory]
    [InlineData(0.1, 1)]
    [InlineData(0.5, 0)]
    public void AKeyPressedInTheMiddleOfAPushCountsAfterIt(double left, int casts)
    {
        using var battle = new TestBattle();
        var (game, hero) = (battle.Server, TestBattle.Hero(battle.Server));
        var looks = new List<float>();
        // The hero's own rotation is noted at the moment of the cast, because the push has turned
        // her and she may turn again afterwards.
        hero.UnitNetworkInput.AbilityExecuting += _ => looks.Add(hero.Transform.EulerAngles.Y);
        game.Run(() => hero.TryExecuteUnitAction(UnitActionTypes.UltraDamage, 180));
        // The key is pressed the given time before 0.8 seconds of the push are over: with 0.1 left
        // it is remembered, with 0.5 left it is forgotten.
        battle.Run(0.8 - left);
        game.Run(() => game.World.Input.Write("<Keyboard>/3", true));
        game.RunTicks(1);
        game.Run(() => game.World.Input.Write("<Keyboard>/3", false));
        game.RunTicks(1);
        Assert.Empty(looks);
        battle.Run(1);
        // It goes where the player looks, not where the push has turned the hero.
        Assert.Equal(Enumerable.Repeat(hero.UnitNetworkInput.YRotation, casts), looks);
    }

    /// <summary>The ability waits for the whole dodge, in whatever relation frames and steps are.</summary>
    [Fact]
    public void AnAbilityPressedRightAfterADodgeIsCast()
    {
        using var battle = new TestBattle();
        var (game, hero, casts) = (battle.Server, TestBattle.Hero(battle.Server), 0);
        hero.UnitNetworkInput.AbilityExecuting += _ => casts++;
        for (var dodge = 1; dodge <= 8; dodge++)
        {
            game.Run(() =>
            {
                // She must be able to dodge again in each round, whatever the last one has left
                // behind or used up.
                hero.ImpactState.Reset();
                hero.UnitNetworkState.Stamina = hero.UnitNetworkState.MaxStamina;
            });
            Write("space", true);
            Write("3", true);
            // The ability key goes down and up within the first frames of the dodge, so the press
            // must be remembered until she can cast.
            Write("3", false);
            Write("space", false);
            // With the four writes a round takes 184 frames of 1/240 second, about 0.77 seconds,
            // in which the dodge and the cast must both happen.
            for (var frame = 0; frame < 180; frame++)
                battle.Net.Tick(1 / 240f);
            // One cast for each dodge so far: a lost press leaves the count too low and a repeated
            // one makes it too high.
            Assert.Equal(dodge, casts);
        }

        void Write(string key, bool isDown)
        {
            game.Run(() => game.World.Input.Write($"<Keyboard>/{key}", isDown));
            battle.Net.Tick(1 / 240f);
        }
    }
}
