/*
 * Tests buttons, check boxes, sliders, lists and text fields on a test canvas, through the same
 * pointer and input calls a player's actions would take. A test places widgets, sends pointer or
 * key events, ticks the world and then compares the state or the notes left by listeners. Widgets
 * made without an offset share one spot, so several tests depend on which lies on top.
 */
using System.Globalization;

namespace Engine.Tests;

public sealed class WidgetTests : IDisposable
{
    private readonly TestCanvas _canvas = new();
    private readonly List<string> _notes = [];

    public void Dispose() => _canvas.Dispose();

    /// <summary>
    /// The tick lets the widgets react, and it also costs 0.1 seconds, which counts wherever a test
    /// measures time.
    /// </summary>
    private void Tap(SceneComponent widget)
    {
        _canvas.World.Pointers.Tap((UiRect)widget.Transform);
        _canvas.World.Tick(0.1f);
    }

    private T New<T>(float x = 0) where T : SceneComponent, new() => _canvas.New<Image>(_canvas.Screen, 100, 50, x).SceneObject.Add<T>();

    [Fact]
    public void AButtonThatIsOffPassesNoClickOnAndLetsNoneThrough()
    {
        // Lies on the same spot under the second button, so a click that a waiting or disabled
        // button let through would be noted as "behind".
        var behind = New<Button>();
        behind.Clicked.Add(() => _notes.Add("behind"));
        var button = New<Button>();
        button.Kind = "primary";
        button.Clicked.Add(() => _notes.Add("clicked"));
        Tap(button);
        button.IsWaiting = true;
        Tap(button);
        button.IsWaiting = false;
        button.Interactable = false;
        Tap(button);
        Assert.Equal(["clicked"], _notes);
        Assert.Equal("disabled", button.Get<Image>()!.Look);
        button.Interactable = true;
        _canvas.World.Pointers.Move(0, _canvas.At(0, 0));
        _canvas.World.Tick(0.1f);
        Assert.Equal("primaryHovered", button.Get<Image>()!.Look);
        // The button is 100 wide and centred at 0, so 400 is well outside and the hovered look
        // must go.
        _canvas.World.Pointers.Move(0, _canvas.At(400, 0));
        _canvas.World.Tick(0.1f);
        Assert.Equal("primary", button.Get<Image>()!.Look);
        _canvas.World.Pointers.Down(0, _canvas.At(0, 0));
        _canvas.World.Tick(0.1f);
        Assert.Equal("primaryPressed", button.Get<Image>()!.Look);
    }

    /// <summary>
    /// Each row is a script of steps separated by spaces: a number lets that many seconds pass, a
    /// word does what the switch below says, and a click takes another 0.1 seconds. A click on a
    /// button with a cost counts once the button has been in plain view for a while. An early click
    /// starts that time anew: in "shooting on" the last click comes 1.5 seconds after the
    /// uncovering and still fails, because the one before it was only 0.6 seconds earlier.
    /// </summary>
    [Theory]
    [InlineData("at once, again and again", "click click click click", 0)]
    [InlineData("after he has read it; five in a row are free", "1.0 click click click click click", 5)]
    [InlineData("shooting on", "1.0 cover 1.0 uncover 0.3 click 0.5 click 0.5 click", 0)]
    [InlineData("while it fades in", "fade 1.0 show 0.3 click", 0)]
    [InlineData("a window has lain over it meanwhile", "1.0 click cover 0.3 uncover 0.3 click", 1)]
    [InlineData("it has been away and is new to him", "1.0 hide appear click", 0)]
    [InlineData("what keeps pointers off for a moment hides nothing", "1.0 click block 0.2 unblock click", 2)]
    [InlineData("another price counts as new", "1.0 click keys 0.1 click 0.8 click", 2)]
    [InlineData("what is free needs no reading", "free click", 1)]
    public void NobodyPaysByAccident(string why, string steps, int expected)
    {
        var clicks = 0;
        var button = New<Button>();
        (button.Cost, var group) = ("gems", button.SceneObject.Add<CanvasGroup>());
        button.Clicked.Add(() => clicks++);
        // Both are larger than the button and lie over it when active. The image hides the button,
        // so its reading time starts again; the hit area only keeps pointers off and leaves that
        // time alone.
        var window = _canvas.New<Image>(_canvas.Screen, 400, 400).SceneObject;
        var blocker = _canvas.New<HitArea>(_canvas.Screen, 400, 400).SceneObject;
        window.Active = blocker.Active = false;
        foreach (var step in steps.Split(' '))
        {
            switch (step)
            {
                case "click": Tap(button); break;
                case "cover" or "uncover": window.Active = step == "cover"; break;
                case "hide" or "appear": button.SceneObject.Active = step == "appear"; break;
                case "block" or "unblock": blocker.Active = step == "block"; break;
                case "fade" or "show": group.Alpha = step == "show" ? 1 : 0.5f; break;
                case "keys" or "free": button.Cost = step == "keys" ? "keys" : null; break;
                // Any other word must be a number of seconds; a misspelt step throws a
                // FormatException instead of being skipped.
                default: Run(double.Parse(step, CultureInfo.InvariantCulture)); break;
            }
        }

        Assert.True(expected == clicks, $"{why}: {clicks}");

        void Run(double seconds)
        {
            // Small ticks, as in play: 1.0 becomes 60 ticks of a sixtieth of a second.
            for (var i = 0; i < seconds * 60; i++)
                _canvas.World.Tick(1 / 60f);
        }
    }

    [Fact]
    public void OneBoxOfAGroupIsOnAndAClickOnItChangesNothing()
    {
        var group = _canvas.Screen.SceneObject.Add<CheckGroup>();
        var boxes = Enumerable.Range(0, 3).Select(i =>
        {
            // At 200 apart and 100 wide the boxes do not overlap, so a tap hits just one.
            var box = New<CheckBox>(i * 200);
            box.Group = group;
            box.Changed.Add(on => _notes.Add($"{i}:{on}"));
            return box;
        }).ToList();
        boxes[0].SetSilently(true);
        Tap(boxes[0]);
        Assert.Empty(_notes);
        // The old box reports that it is off before the new one reports that it is on.
        Tap(boxes[2]);
        Assert.Equal(["0:False", "2:True"], _notes);
        Assert.Equal(boxes[2], group.Chosen);
        // Choosing silently still switches the old box off, but neither of the two tells its
        // listeners.
        boxes[1].SetSilently(true);
        Assert.Equal(2, _notes.Count);
        Assert.False(boxes[2].On);
    }

    [Fact]
    public void ASliderStaysWithinItsBoundsAndTellsOnlyRealChanges()
    {
        var slider = New<Slider>();
        slider.Changed.Add(value => _notes.Add(FormattableString.Invariant($"{value}")));
        slider.Max = 10;
        // Cut to 10 and told. The 11 is cut to 10 as well, which changes nothing and is not told.
        // Lowering Max to 8 and raising Min to 4 move the value and are told; the silent 3.25 is
        // not.
        slider.Value = 12.5f;
        slider.Value = 11;
        slider.Max = 8;
        slider.SetSilently(3.25f);
        slider.Min = 4;
        Assert.Equal(["10", "8", "4"], _notes);
        // The slider reaches from -50 to 50, so 25 is three quarters of the way: 4 + 0.75 * (8 -
        // 4) = 7. The move far to the right stops at 8.
        _canvas.World.Pointers.Down(0, _canvas.At(25, 0));
        _canvas.World.Pointers.Move(0, _canvas.At(400, 0));
        _canvas.World.Tick(0.1f);
        Assert.Equal(["10", "8", "4", "7", "8"], _notes);
    }

    [Fact]
    public void AListRunsOnStopsAtItsEndsAndComesToRest()
    {
        var view = _canvas.New<Image>(_canvas.Screen, 400, 200);
        var scroll = view.SceneObject.Add<ScrollView>();
        var content = _canvas.New(view.Rect, 400, 2000);
        // Hung from the top left corner, the content has an anchored Y equal to the distance
        // scrolled: 0 at the top and 2000 - 200 = 1800 at the bottom. The scroll position runs the
        // other way, from 1 to 0.
        content.AnchorMin = content.AnchorMax = content.Pivot = new Vector2(0, 1);
        content.AnchoredPosition = Vector2.Zero;
        (scroll.Viewport, scroll.Content) = (view.Rect, content);
        Assert.Equal(new Vector2(0, 1), scroll.Position);

        _canvas.World.Pointers.Down(0, _canvas.At(0, -80));
        // From -80 to 60 the finger covers 140, at 20 per tick or 1200 per second, and the content
        // has to follow it exactly.
        for (var y = -60; y <= 60; y += 20)
        {
            _canvas.World.Pointers.Move(0, _canvas.At(0, y));
            _canvas.World.Tick(1 / 60f);
        }

        Assert.Equal(140, content.AnchoredPosition.Y, 0.01f);
        Assert.True(scroll.Velocity.Y > 500, $"{scroll.Velocity}");
        _canvas.World.Pointers.Up(0, _canvas.At(0, 60));
        _canvas.World.Tick(1 / 60f);
        Assert.True(content.AnchoredPosition.Y > 145);
        // Ten seconds are enough to come to rest. The range below shows that the list stopped on
        // its way and not at either end.
        for (var i = 0; i < 600; i++)
            _canvas.World.Tick(1 / 60f);
        Assert.Equal(Vector2.Zero, scroll.Velocity);
        Assert.InRange(scroll.Position.Y, 0.01f, 0.9f);

        // A tap with an unsteady finger still counts as a tap; a drag is no click.
        var card = content.AddButton("card", clicked: () => _notes.Add("card"));
        foreach (var way in (float[])[5, 30])
        {
            // The card moves along with the content, so it is put back under the pointer before
            // each attempt.
            card.Get<Image>()!.Rect.Position = new Vector3(_canvas.At(0, 0), 0);
            _canvas.World.Pointers.Down(0, _canvas.At(0, 0));
            _canvas.World.Pointers.Up(0, _canvas.At(0, way));
            _canvas.World.Tick(1 / 60f);
        }

        Assert.Equal(["card"], _notes);
        scroll.Stop();

        scroll.Position = new Vector2(0, 0);
        Assert.Equal(1800, content.AnchoredPosition.Y, 0.01f);
        // Content shorter than the view cannot be scrolled, so the next tick brings it back to the
        // top.
        content.SizeDelta = new Vector2(400, 100);
        _canvas.World.Tick(1 / 60f);
        Assert.Equal(0, content.AnchoredPosition.Y, 0.01f);
        Assert.Equal(Vector2.Zero, scroll.Velocity);

        content.SizeDelta = new Vector2(400, 2000);
        // The wheel moves it quickly, but so that the eye can follow.
        _canvas.World.Pointers.Scroll(_canvas.At(0, 0), new Vector2(0, 50));
        // One tick covers part of the 50, and the next fifteen cover the rest.
        _canvas.World.Tick(1 / 60f);
        Assert.InRange(content.AnchoredPosition.Y, 5, 25);
        for (var i = 0; i < 15; i++)
            _canvas.World.Tick(1 / 60f);
        Assert.Equal(50, content.AnchoredPosition.Y, 0.01f);
        scroll.SwitchedOn = false;
        _canvas.World.Pointers.Scroll(_canvas.At(0, 0), new Vector2(0, 50));
        _canvas.World.Tick(1 / 60f);
        Assert.Equal(50, content.AnchoredPosition.Y, 0.01f);
    }

    [Fact]
    public void ATextFieldHasTheKeyboardWhileItIsFocused()
    {
        var field = _canvas.Screen.AddTextField();
        field.Longest = 12;
        field.Changed.Add(_notes.Add);
        var input = _canvas.World.Input;
        input.Type("lost");
        Tap(field);
        // The line break is dropped. The clef takes two chars in UTF-16, yet one backspace must
        // remove it whole.
        input.Type("Jo\ne𝄞x");
        foreach (var key in (string[])["backspace", "backspace", "home", "delete"])
            input.Write($"<Keyboard>/{key}", true);
        // Home has put the caret in front of "oe", and with a limit of 12 only the first ten typed
        // characters fit.
        input.Type("<b>Zoe of somewhere");
        Assert.Equal("<b>Zoe of oe", field.Text);
        Assert.Equal(["Joe𝄞x", "Joe𝄞", "Joe", "oe", "<b>Zoe of oe"], _notes);
        // The key was written as pressed but reads as 0: while focused, the field keeps it from
        // others who read the input.
        Assert.Equal(0, input.Read("<Keyboard>/home").X);
        World? heardIn = null;
        field.Submitted.Add(_ => heardIn = World.Current);
        input.Write("<Keyboard>/enter", true);
        Assert.Same(_canvas.World, heardIn);

        field.FocusOnAll();
        // With everything selected, the first input replaces the old text; the second is added
        // behind it.
        input.Type("Ann");
        input.Type("a");
        Assert.Equal("Anna", field.Text);

        _canvas.World.Pointers.Tap(_canvas.At(0, 300));
        _canvas.World.Tick(0.1f);
        Assert.False(field.IsFocused);
    }
}
