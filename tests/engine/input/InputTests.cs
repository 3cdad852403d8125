/*
 * Checks how writes to controls become started, performed and canceled actions. The constructor
 * builds an InputAsset from the JSON below, notes the three events of its actions and enables it.
 * A test then writes to the world's Input, ticks the world, since writes are heard in a tick, and
 * compares the notes. Comparing clears them, so a later check sees just what came after.
 */
namespace Engine.Tests;

public sealed class InputTests : IDisposable
{
    /// <summary>
    /// The order of the bindings matters, as a test expects an index. The path "Nowhere" fits no
    /// control and must not keep the rest from loading, and the composite has no key for left.
    /// </summary>
    private const string Json = """
        { "name": "Test", "maps": [ { "name": "Player",
          "actions": [
            { "name": "Move", "type": "Value", "expectedControlType": "Vector2", "processors": "NormalizeVector2", "interactions": "", "initialStateCheck": true },
            { "name": "Look", "type": "Value", "expectedControlType": "Vector2", "processors": "", "interactions": "", "initialStateCheck": true },
            { "name": "Ability", "type": "Button", "expectedControlType": "Button", "processors": "", "interactions": "Tap(duration=60)", "initialStateCheck": false },
            { "name": "Dodge", "type": "Button", "expectedControlType": "Button", "processors": "", "interactions": "Tap", "initialStateCheck": false },
            { "name": "Card", "type": "Button", "expectedControlType": "Button", "processors": "", "interactions": "", "initialStateCheck": false },
            { "name": "Mute", "type": "Button", "expectedControlType": "Button", "processors": "", "interactions": "", "initialStateCheck": false } ],
          "bindings": [
            { "name": "WASD", "path": "Dpad", "action": "Move", "isComposite": true },
            { "name": "up", "path": "<Keyboard>/w", "action": "Move", "isPartOfComposite": true },
            { "name": "up", "path": "<Keyboard>/upArrow", "action": "Move", "isPartOfComposite": true },
            { "name": "down", "path": "<Keyboard>/s", "action": "Move", "isPartOfComposite": true },
            { "name": "right", "path": "<Keyboard>/d", "action": "Move", "isPartOfComposite": true },
            { "path": "<Gamepad>/leftStick", "action": "Move" },
            { "path": "<Mouse>/delta", "processors": "ScaleVector2(x=0.1,y=0.1)", "action": "Look" },
            { "path": "<Gamepad>/rightStick", "action": "Look" },
            { "path": "<Keyboard>/2", "action": "Ability" },
            { "path": "<Gamepad>/dpad/left", "groups": ";Gamepad", "action": "Ability" },
            { "path": "<Keyboard>/space", "action": "Dodge" },
            { "path": "<Keyboard>/f1", "action": "Card" },
            { "path": "Nowhere", "action": "Card" },
            { "path": "<Keyboard>/v", "interactions": "Hold(duration=0.8)", "action": "Mute" } ] } ],
          "controlSchemes": [ { "name": "Keyboard&Mouse" } ] }
        """;

    private readonly World _world = new();
    private readonly InputAsset _asset;
    private readonly List<string> _notes = [];

    public InputTests()
    {
        _asset = new InputAsset(_world, Json);
        foreach (var action in _asset.Actions)
        {
            action.Started += a => _notes.Add($"{a.Name} started");
            action.Performed += a => _notes.Add($"{a.Name} performed");
            action.Canceled += a => _notes.Add($"{a.Name} canceled");
        }

        // Enabled after the handlers are in place. The tick lets the check of the first state pass
        // before a test writes anything.
        _asset.Enable();
        _world.Tick(0.1f);
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// A tick lasts 0.1 seconds, so the count decides whether a tap or a hold is reached; 0 does
    /// nothing.
    /// </summary>
    private void Tick(int count = 1)
    {
        for (var i = 0; i < count; i++)
            _world.Tick(0.1f);
    }

    private void AssertNotes(string expected)
    {
        Assert.Equal(expected, string.Join(", ", _notes));
        _notes.Clear();
    }

    private Vector2 Move => _asset.FindAction("Move")!.Value;

    [Fact]
    public void KeysMakeADirectionOfLengthOneAndOppositesCancel()
    {
        // W and the up arrow are the same part and count once, so with D the direction is about
        // (0.71, 0.71). Were they added, X and Y would differ.
        _world.Input.Write("<Keyboard>/w", true);
        _world.Input.Write("<Keyboard>/upArrow", true);
        _world.Input.Write("<Keyboard>/d", true);
        Tick();
        Assert.Equal(1, Move.Length(), 1e-5f);
        Assert.Equal(Move.X, Move.Y, 1e-5f);
        // S cancels up although W and the arrow are still held, and D is released, which leaves
        // zero.
        _world.Input.Write("<Keyboard>/s", true);
        _world.Input.Write("<Keyboard>/d", false);
        Tick();
        Assert.Equal(Vector2.Zero, Move);
        AssertNotes("Move started, Move performed, Move canceled");
    }

    [Fact]
    public void OfSeveralWritesOfAStickOnlyTheLastIsHeard()
    {
        _world.Input.Write("<Gamepad>/leftStick", Vector2.Zero);
        // A push of 0.3 is normalised to length one, while the 0.1 below counts as rest and
        // cancels the action.
        _world.Input.Write("<Gamepad>/leftStick", new Vector2(0.3f, 0));
        Tick();
        Assert.Equal(Vector2.UnitX, Move);
        _world.Input.Write("<Gamepad>/leftStick", new Vector2(0.1f, 0));
        Tick();
        AssertNotes("Move started, Move performed, Move canceled");
    }

    [Fact]
    public void EqualMovesOfTheMouseAndAHeldStickTurnInEveryTick()
    {
        for (var i = 0; i < 2; i++)
        {
            // Moves of the mouse within a tick add up: (5 + 5) times the scale of 0.1 gives 1. The
            // same sum in the next tick performs again, and a tick without moves cancels.
            _world.Input.Write("<Mouse>/delta", new Vector2(5, 0));
            _world.Input.Write("<Mouse>/delta", new Vector2(5, 0));
            Tick();
            Assert.Equal(1, _asset.FindAction("Look")!.Value.X, 1e-5f);
        }

        Tick();
        AssertNotes("Look started, Look performed, Look performed, Look canceled");
        _world.Input.Write("<Gamepad>/rightStick", Vector2.UnitX);
        // The stick is written once but performs in both ticks. Held fully, it gives 18 for a tick
        // of 0.1 seconds.
        Tick(2);
        Assert.Equal(18, _asset.FindAction("Look")!.Value.X, 1e-4f);
        AssertNotes("Look started, Look performed, Look performed");
    }

    /// <summary>
    /// Ability may be held for 60 seconds, so 2 are still a tap. Dodge has no duration of its own:
    /// 0.5 seconds are too long, while press and release in one tick count. Card has no
    /// interaction, so it performs on the press and cancels on the release. Mute needs 0.8 seconds,
    /// which 3 ticks miss and 10 reach.
    /// </summary>
    [Theory]
    [InlineData("<Keyboard>/2", 20, "Ability started, Ability performed")]
    [InlineData("<Keyboard>/space", 0, "Dodge started, Dodge performed")]
    [InlineData("<Keyboard>/space", 5, "Dodge started, Dodge canceled")]
    [InlineData("<Keyboard>/f1", 3, "Card started, Card performed, Card canceled")]
    [InlineData("<Keyboard>/v", 3, "Mute started, Mute canceled")]
    [InlineData("<Keyboard>/v", 10, "Mute started, Mute performed")]
    public void PressBecomesAnAction(string key, int ticksHeld, string expected)
    {
        _world.Input.Write(key, true);
        Tick(ticksHeld);
        _world.Input.Write(key, false);
        Tick();
        AssertNotes(expected);
    }

    [Fact]
    public void ResetEndsAPressAndItsReleasePerformsNothing()
    {
        _world.Input.Write("<Keyboard>/2", true);
        Tick();
        // The key is still down here. Its release would complete the tap, but the reset has
        // already ended that press.
        _asset.FindAction("Ability")!.Reset();
        _world.Input.Write("<Keyboard>/2", false);
        Tick();
        AssertNotes("Ability started, Ability canceled");
    }

    [Fact]
    public void WhatIsHeldAlreadyCountsOnlyWhereTheFirstStateIsChecked()
    {
        _asset.Disable();
        // Pressed while the actions are off. Move checks its first state and starts once enabled;
        // Ability doesn't, and the later release of its key isn't taken for a tap.
        _world.Input.Write("<Keyboard>/w", true);
        _world.Input.Write("<Keyboard>/2", true);
        Tick();
        _asset.Enable();
        Tick();
        AssertNotes("Move started, Move performed");
        _world.Input.Write("<Keyboard>/2", false);
        Tick();
        // W is still held, so disabling cancels Move at once, without a tick.
        _asset.Disable();
        AssertNotes("Move canceled");
    }

    [Fact]
    public void APressOfTwoControlsEndsWithTheLast()
    {
        _world.Input.Write("<Keyboard>/2", true);
        _world.Input.Write("<Gamepad>/dpad/left", true);
        Tick();
        // The other control keeps the press alive, so nothing is noted until it is let go as well.
        _world.Input.Write("<Keyboard>/2", false);
        Tick();
        AssertNotes("Ability started");
        _world.Input.Write("<Gamepad>/dpad/left", false);
        Tick();
        AssertNotes("Ability performed");
    }

    [Fact]
    public void EveryEdgeOfATickCounts()
    {
        // Unlike a stick, a button loses no change within a tick: two full taps, then a third
        // press that stays open.
        foreach (var isPressed in (bool[])[true, false, true, false, true])
            _world.Input.Write("<Keyboard>/2", isPressed);
        Tick();
        AssertNotes("Ability started, Ability performed, Ability started, Ability performed, Ability started");
    }

    [Fact]
    public void LosingTheFocusCancelsAndPerformsNothing()
    {
        _world.Input.Write("<Keyboard>/w", true);
        _world.Input.Write("<Keyboard>/2", true);
        Tick();
        _notes.Clear();
        // An ordinary release would perform Ability as a tap, but this one cancels it. The second
        // tick shows that nothing follows.
        _world.Input.ReleaseAll();
        Tick(2);
        AssertNotes("Move canceled, Ability canceled");
    }

    [Fact]
    public void OnlyTheChosenSchemeAndDevicesAreHeard()
    {
        // The gamepad's binding lists this group and the one for the key lists none, so the key
        // falls silent.
        _asset.Scheme = "Gamepad";
        Assert.Equal("", Press("<Keyboard>/2"));
        Assert.Equal("Ability started, Ability performed", Press("<Gamepad>/dpad/left"));
        _asset.Scheme = null;
        // Relies on the first device being the one with the keyboard.
        _asset.Devices = [_world.Input.Devices[0]];
        Assert.Equal("Ability started, Ability performed", Press("<Keyboard>/2"));
        Assert.Equal("", Press("<Gamepad>/dpad/left"));

        // Press and release fall into the same tick, which makes a full tap.
        string Press(string path)
        {
            _notes.Clear();
            _world.Input.Write(path, true);
            _world.Input.Write(path, false);
            Tick();
            return string.Join(", ", _notes);
        }
    }

    [Fact]
    public void AButtonOnTheScreenPressedByCodeIsAFullPress()
    {
        var button = new SceneObject(_world, "button").Add<OnScreenButton>();
        button.Path = "<Keyboard>/f1";
        // Both calls come before the tick, and neither may swallow the other.
        button.PointerDown();
        button.PointerUp();
        Tick();
        AssertNotes("Card started, Card performed, Card canceled");
    }

    [Fact]
    public void WhoTypesTextMovesNobody()
    {
        var field = new Field();
        _world.Input.TextFocus = field;
        _world.Input.Write("<Keyboard>/w", true);
        _world.Input.Type("w");
        Tick();
        AssertNotes("");
        // The field gets the key first and takes it, which gives "[w]" and keeps Move from
        // starting; the typed text follows.
        Assert.Equal("[w]w", field.Text);
    }

    [Fact]
    public void AWindowThatTakesTheKeysLeavesTheActionsNothingButReleases()
    {
        var field = new Field();
        var caught = new List<string>();
        _world.Input.CaptureCursor = true;
        _world.Input.Write("<Keyboard>/w", true);
        Tick();
        // W went down before the catcher was set, so its release still reaches Move, which would
        // otherwise stay held. The new press of 2 goes to the catcher and the stick moves nothing.
        _world.Input.KeyCatcher = caught.Add;
        _world.Input.Write("<Keyboard>/w", false);
        _world.Input.Write("<Keyboard>/2", true);
        _world.Input.Write("<Gamepad>/leftStick", Vector2.UnitY);
        // With a text field as well, the field is asked first: it takes A, but turns F1 down,
        // which then reaches the catcher.
        _world.Input.TextFocus = field;
        _world.Input.Write("<Keyboard>/a", true);
        _world.Input.Write("<Keyboard>/f1", true);
        Tick();
        AssertNotes("Move started, Move performed, Move canceled");
        Assert.Equal(["2", "f1"], caught);
        Assert.Equal("[a][f1]", field.Text);
        // CaptureCursor is still true, yet the mouse doesn't turn the view in this state.
        Assert.False(_world.Input.MouseTurnsView);
    }

    [Fact]
    public void ControlOnTheScreenLetsGoWhenItIsHidden()
    {
        var stick = new SceneObject(_world, "stick").Add<OnScreenControl>();
        stick.Path = "<Gamepad>/leftStick";
        stick.Write(Vector2.UnitY);
        Tick();
        // Hiding the control brings the stick back to rest, though no zero is written here.
        stick.SceneObject.Active = false;
        Tick();
        AssertNotes("Move started, Move performed, Move canceled");
    }

    [Fact]
    public void BindingsAreFoundByTheirPath()
    {
        // Heads and parts of composites count too: five for WASD, two sticks and the mouse, then
        // the two of Ability, so the space key is at 10.
        Assert.Equal(10, _asset.FindBinding("<Keyboard>/space", out var action));
        Assert.Equal("Dodge", action!.Name);
        Assert.Equal(-1, _asset.FindBinding("<Keyboard>/q", out _));
        // An unknown map throws, whereas an unknown binding gives -1.
        Assert.Throws<ArgumentException>(() => _asset.FindMap("UI"));
    }

    private sealed class Field : ITextReceiver
    {
        public string Text = "";
        public void Type(string text) => Text += text;

        /// <summary>
        /// Notes each key it is asked about and returns whether it takes it; F1 is refused so that
        /// a test can see where it goes next.
        /// </summary>
        public bool PressKey(string key)
        {
            Text += $"[{key}]";
            return key != "f1";
        }
    }
}
