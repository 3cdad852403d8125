/*
 * Presses, moves and releases pointers on a test canvas and compares which components were told,
 * and in which order. Do feeds events of pointer 0 to World.Pointers, ticks the world and returns
 * the notes as one string. The components derived from Ear write "name:what" into a list that
 * Target hands to them, so the order across several objects shows in one place. Do clears that
 * list when it begins, but not the state of the pointer: a press without release goes on into the
 * next call, and several tests depend on it.
 */
namespace Engine.Tests;

public sealed class PointerTests : IDisposable
{
    private readonly TestCanvas _canvas = new();
    private readonly List<string> _notes = [];

    public void Dispose() => _canvas.Dispose();

    /// <summary>
    /// Makes a square image with the component on it. Notes starts as null and is set here, so an
    /// Ear made in another way would fail at its first note.
    /// </summary>
    private T Target<T>(UiRect parent, string name, float size, float x = 0) where T : Ear, new()
    {
        var ear = _canvas.New<Image>(parent, size, size, x).SceneObject.Add<T>();
        ear.SceneObject.Name = name;
        ear.Notes = _notes;
        return ear;
    }

    /// <summary>
    /// Plays 'd' (down), 'm' (move) and 'u' (up) in canvas units from the middle, so a target of
    /// 100 at x = 0 reaches from -50 to 50. With no events it only lets 0.75 seconds pass.
    /// </summary>
    private string Do(params (char What, float X, float Y)[] events)
    {
        _notes.Clear();
        foreach (var (what, x, y) in events)
        {
            var at = _canvas.At(x, y);
            switch (what)
            {
                case 'd': _canvas.World.Pointers.Down(0, at); break;
                case 'm': _canvas.World.Pointers.Move(0, at); break;
                case 'u': _canvas.World.Pointers.Up(0, at); break;
            }
        }

        // Long enough that the next press is not a double click.
        for (var i = 0; i < 3; i++)
            _canvas.World.Tick(0.25f);
        // Joined only after the ticks, so whatever is raised during them is in the result too.
        return string.Join(" ", _notes);
    }

    [Fact]
    public void AListIsDraggedInsteadOfTheCardUnderTheFinger()
    {
        var list = Target<DragEar>(_canvas.Screen, "list", 400);
        Target<PressEar>(list.Rect, "card", 100);
        // A move of 9 is still a click. PressEar takes no drags, so a longer move is free to go to
        // the list around it.
        Assert.Equal("card:down card:up card:click", Do(('d', 0, 0), ('m', 9, 0), ('u', 9, 0)));
        // The card is released without a click before the list starts. The first drag carries the
        // whole 30 since the press, the second only the step of 5.
        Assert.Equal("card:down card:up list:start list:drag(30,0) list:drag(0,5) list:end", Do(('d', 0, 0), ('m', 30, 0), ('m', 30, 5), ('u', 30, 5)));
        // A release 9.9 away from its press, with no move between them, is still a click; 49.9 is
        // just inside the card's edge at 50.
        Assert.Equal("card:down card:up card:click", Do(('d', 40, 0), ('u', 49.9f, 0)));
    }

    [Fact]
    public void AStickFollowsFromTheFirstPixelAndEveryFingerHasItsOwn()
    {
        // StickEar has no DragStart, unlike DragEar, and gets even a move of 1 as a drag.
        Target<StickEar>(_canvas.Screen, "stick", 100, -300);
        Target<StickEar>(_canvas.Screen, "look", 100, 300);
        _canvas.World.Pointers.Down(1, _canvas.At(-300, 0));
        _canvas.World.Pointers.Down(2, _canvas.At(300, 0));
        _canvas.World.Pointers.Move(1, _canvas.At(-299, 0));
        _canvas.World.Pointers.Up(1, _canvas.At(-299, 0));
        // Far outside "look", which ends at 350, yet the finger that pressed it stays with it.
        // Each delta counts from the previous move: 300 to 600 and 600 to 900 both give 300.
        _canvas.World.Pointers.Move(2, _canvas.At(600, 7));
        _canvas.World.Pointers.Move(2, _canvas.At(900, 14));
        _canvas.World.Tick(0.1f);
        Assert.Equal("stick:down look:down stick:drag(1,0) stick:up look:drag(300,7) look:drag(300,7)", string.Join(" ", _notes));
    }

    [Fact]
    public void AClickNeedsPressAndReleaseOnTheSameThing()
    {
        var left = Target<PressEar>(_canvas.Screen, "left", 100, -100);
        Target<PressEar>(_canvas.Screen, "right", 100, 100);
        // Only the pressed target hears of the release; "right" gets neither up nor click.
        Assert.Equal("left:down left:up", Do(('d', -100, 0), ('u', 100, 0)));
        // The press stays open, so that its target can vanish before the release.
        Do(('d', -100, 0));
        left.SceneObject.Active = false;
        Assert.Equal("", Do(('u', -100, 0)));
    }

    [Fact]
    public void TheSecondHalfOfADoubleClickNeverHitsWhatTheFirstHalfHasUncovered()
    {
        Target<PressEar>(_canvas.Screen, "back", 100);
        // Splitting at "click" gives one piece more than there are clicks: two clicks make three
        // pieces.
        Assert.Equal(2, Do(('d', 0, 0), ('u', 0, 0), ('d', 1, 1), ('u', 1, 1)).Split("click").Length - 1);
        var window = Target<PressEar>(_canvas.Screen, "window", 100);
        // The window hides itself at its first click, so the second press lands where only "back"
        // is left.
        window.Clicked = () => window.SceneObject.Active = false;
        Assert.Equal("window:down window:up window:click", Do(('d', 0, 0), ('u', 0, 0), ('d', 1, 1), ('u', 1, 1)));
        // The ticks at the end of the previous Do have let the double click run out, so "back" is
        // reached again.
        Assert.EndsWith("back:click", Do(('d', 0, 0), ('u', 0, 0)));

        // Building what comes next takes half a second, in which the player clicks again. It is read before, for a few frames.
        window.SceneObject.Active = true;
        _notes.Clear();
        _canvas.World.Pointers.Tap(_canvas.At(0, 0));
        for (var i = 0; i < 4; i++)
            _canvas.World.Tick(1 / 60f);
        // Only 4/60, about 0.07 seconds, after the first tap. Do can't be used here, as its own
        // ticks would separate the two taps.
        _canvas.World.Pointers.Tap(_canvas.At(1, 1));
        _canvas.World.Tick(0.5f);
        // The last note is still the window's, so the long tick did not let the second tap through
        // to "back".
        Assert.Equal("window:click", _notes[^1]);

        window.SceneObject.Active = true;
        Target<PressEar>(_canvas.Screen, "elsewhere", 100, 200);
        // A quick second press is held back only near the first one; 200 away it arrives, though
        // no tick lies between them.
        Assert.EndsWith("elsewhere:click", Do(('d', 0, 0), ('u', 0, 0), ('d', 200, 0), ('u', 200, 0)));
    }

    [Fact]
    public void WhoTapsTooEarlyIsHeardAtHisNextTap()
    {
        var late = Target<PressEar>(_canvas.Screen, "late", 100);
        // The first tap meets an inactive target, the second comes 0.1 seconds later at the same
        // place. It must not be swallowed as the second half of a double click, because the first
        // has hit nothing.
        foreach (var isThere in new[] { false, true })
        {
            late.SceneObject.Active = isThere;
            _canvas.World.Pointers.Tap(_canvas.At(0, 0));
            _canvas.World.Tick(0.1f);
        }

        Assert.Contains("late:click", _notes);
    }

    [Fact]
    public void WhoTakesPointersIsDecidedByGroupsMasksAndCatchers()
    {
        var modal = Target<PressEar>(_canvas.Screen, "back", 400);
        var front = Target<PressEar>(_canvas.Screen, "front", 400);
        var group = front.SceneObject.Add<CanvasGroup>();
        // Invisible is not the same as unreachable: at alpha 0 the front still takes the press,
        // and only CatchesPointer lets it through.
        group.Alpha = 0;
        Assert.StartsWith("front", Do(('d', 0, 0), ('u', 0, 0)));
        group.CatchesPointer = false;
        Assert.StartsWith("back", Do(('d', 0, 0), ('u', 0, 0)));

        var masked = _canvas.New(modal.Rect, 50, 50);
        masked.SceneObject.Add<RectMask>();
        // The image reaches to 150 but its mask only to 25, so a press at 20 hits it and one at 30
        // goes to what lies behind.
        Target<PressEar>(masked, "wide", 300);
        Assert.StartsWith("wide", Do(('d', 20, 0), ('u', 20, 0)));
        Assert.StartsWith("back", Do(('d', 30, 0), ('u', 30, 0)));

        var catcher = _canvas.Root.SceneObject.Get<PointerCatcher>()!;
        Do(('d', 30, 0));
        // Switched off between press and release: the target still hears "up", so it doesn't stay
        // pressed, but gets no click.
        catcher.SwitchedOn = false;
        Assert.Equal("back:up", Do(('u', 30, 0)));
        Assert.Equal("", Do(('d', 30, 0), ('u', 30, 0)));
    }

    [Fact]
    public void AButtonLiftedOverTheFadeIsReachedAndTheFadeElsewhere()
    {
        var fade = Target<PressEar>((UiRect)_canvas.NewCanvas("screens", 12).Transform, "fade", 1000);
        var button = Target<PressEar>(_canvas.Screen, "button", 100);
        // Order 13 lifts the button above the fade's canvas, made with 12. Until this nested
        // canvas has a catcher of its own, presses go to the fade.
        var lift = button.SceneObject.Add<Canvas>();
        (lift.OverridesOrder, lift.Order) = (true, 13);
        Assert.StartsWith("fade", Do(('d', 0, 0), ('u', 0, 0)));
        button.SceneObject.Add<PointerCatcher>();
        Assert.StartsWith("button", Do(('d', 0, 0), ('u', 0, 0)));
        Assert.StartsWith("fade", Do(('d', 80, 0), ('u', 80, 0)));
        // The button's own catcher is still on, but switching off the one at the root makes the
        // button unreachable as well.
        _canvas.Root.SceneObject.Get<PointerCatcher>()!.SwitchedOn = false;
        Assert.StartsWith("fade", Do(('d', 0, 0), ('u', 0, 0)));
        Assert.True(fade.Exists());
    }

    [Fact]
    public void ANestedCanvasNeedsACatcherOfItsOwnWhateverThoseAroundItHave()
    {
        Target<PressEar>(_canvas.Screen, "back", 400);
        var outer = Target<PressEar>(_canvas.Screen, "outer", 200);
        outer.SceneObject.Add<Canvas>();
        var inner = Target<PressEar>(outer.Rect, "inner", 100);
        // The canvas on "outer" has no catcher, which takes "outer" and the "inner" inside it out
        // of reach, though both lie in front.
        Assert.StartsWith("back", Do(('d', 0, 0), ('u', 0, 0)));
        inner.SceneObject.Add<Canvas>();
        inner.SceneObject.Add<PointerCatcher>();
        Assert.StartsWith("inner", Do(('d', 0, 0), ('u', 0, 0)));
        // 80 is inside "outer" (to 100) and outside "inner" (to 50): the catcher on "inner" does
        // nothing for its parent.
        Assert.StartsWith("back", Do(('d', 80, 0), ('u', 80, 0)));
    }

    [Fact]
    public void WhoWasAwayHearsNothingMoreOfTheFinger()
    {
        var stick = Target<StickEar>(_canvas.Screen, "stick", 100);
        Do(('d', 0, 0), ('m', 5, 0));
        stick.SceneObject.Active = false;
        // Ticks without events, so that the world runs while the stick is away. Without this the
        // stick would be back before any tick had passed.
        Do();
        stick.SceneObject.Active = true;
        Assert.Equal("", Do(('m', 9, 0), ('u', 9, 0)));
        Assert.Equal("stick:down stick:up", Do(('d', 0, 0), ('u', 0, 0)));
    }

    [Fact]
    public void AnErrorUnderTheMouseKeepsNothingElseFromNoticingIt()
    {
        var target = _canvas.New<Image>(_canvas.Screen, 100, 100).SceneObject;
        // Added before HoverLook on the same object, so its exception comes while the other still
        // has to be told.
        target.Add<BrokenEar>();
        var button = target.Add<HoverLook>();
        Do(('m', 0, 0));
        Assert.Equal(Theme.BuiltIn.Button(button.Kind).Hovered.Panel, target.Get<Image>()!.Look);
        Assert.Contains(_canvas.World.Log.Lines, line => line.Contains("broken"));
    }

    private sealed class BrokenEar : SceneComponent, IHover
    {
        public void Hover(bool isOver) => throw new InvalidOperationException("broken");
    }

    private abstract class Ear : SceneComponent
    {
        /// <summary>
        /// Shared by the targets of a test; Target sets it.
        /// </summary>
        public List<string> Notes = null!;

        public UiRect Rect => (UiRect)Transform;

        protected void Note(string what) => Notes.Add($"{SceneObject.Name}:{what}");

        /// <summary>
        /// Rounded to whole numbers and formatted without regard to the machine's culture, so that
        /// small float errors don't break the comparison: 29.9999 is noted as 30.
        /// </summary>
        protected void NoteDrag(PointerEvent? pointer) => Note(FormattableString.Invariant($"drag({pointer!.Delta.X:0},{pointer.Delta.Y:0})"));
    }

    private sealed class PressEar : Ear, IPointerDown, IPointerUp, IClick
    {
        public Action? Clicked;

        public void PointerDown(PointerEvent? pointer) => Note("down");
        public void PointerUp(PointerEvent? pointer) => Note("up");

        public void Click(PointerEvent? pointer)
        {
            // Noted before the callback, which may deactivate this very object.
            Note("click");
            Clicked?.Invoke();
        }
    }

    private sealed class DragEar : Ear, IDragStart, IDrag, IDragEnd
    {
        public void DragStart(PointerEvent? pointer) => Note("start");
        public void Drag(PointerEvent? pointer) => NoteDrag(pointer);
        public void DragEnd(PointerEvent? pointer) => Note("end");
    }

    private sealed class StickEar : Ear, IPointerDown, IDrag, IPointerUp
    {
        public void PointerDown(PointerEvent? pointer) => Note("down");
        public void Drag(PointerEvent? pointer) => NoteDrag(pointer);
        public void PointerUp(PointerEvent? pointer) => Note("up");
    }
}
