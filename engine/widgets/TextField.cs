namespace Engine;

/// <summary>
/// A line of text that players can edit. While it is focused, it receives all keys, so they trigger no actions.
/// </summary>
public sealed class TextField : SceneComponent, ITextReceiver, IClick
{
    private const double Blink = 0.5;

    [Authored] private Text _label = null!;
    [Authored] private int _longest = 256;
    [Authored] private SceneEvent<string> _changed = new();
    [Authored] private SceneEvent<string> _submitted = new();

    [Authored] private SceneObject? _placeholder;
    [Authored] private UiRect? _cursor;

    /// <summary>The background of the text while all of it is selected.</summary>
    [Authored] private UiRect? _choice;

    private int _at;
    private double _typedAt;
    private bool _isChosen;

    public SceneEvent<string> Changed => _changed;

    /// <summary>Raised when the player presses the enter key.</summary>
    public SceneEvent<string> Submitted => _submitted;

    /// <summary>The maximum number of characters.</summary>
    public int Longest
    {
        get => _longest;
        set => _longest = value;
    }

    /// <summary>Shows the text. It moves within its parent if the cursor would otherwise be outside.</summary>
    public Text Label
    {
        get => _label;
        init => _label = value;
    }

    /// <summary>Shown while the text is empty.</summary>
    public SceneObject? Placeholder
    {
        get => _placeholder;
        init => _placeholder = value;
    }

    /// <summary>Marks the position of the next letter while the field is focused.</summary>
    public UiRect? Cursor
    {
        get => _cursor;
        init => _cursor = value;
    }

    public bool IsFocused => World.Input.TextFocus == this;

    public string Text
    {
        get => _label.Content;
        set => Write(value, value.Length);
    }

    /// <summary>Raises no event, so that code that fills a window doesn't cause a change of what it shows.</summary>
    public void SetSilently(string text)
    {
        _label.Content = text;
        MoveTo(text.Length);
    }

    public void Focus()
    {
        World.Input.TextFocus = this;
        _typedAt = World.Clock.RealNow;
        ShowCursor();
    }

    /// <summary>Selects the whole text, so that the first typed letter replaces it.</summary>
    public void FocusOnAll()
    {
        Focus();
        MoveTo(Text.Length);
        _isChosen = Text.Length > 0;
        ShowCursor();
    }

    public void Type(string text)
    {
        var clean = string.Concat(text.Where(character => !char.IsControl(character)));
        var (before, at) = _isChosen ? ("", 0) : (Text, _at);
        clean = clean[..Math.Clamp(_longest - before.Length, 0, clean.Length)];
        if (clean.Length > 0 && char.IsHighSurrogate(clean[^1]))
            clean = clean[..^1];
        if (clean.Length > 0)
            Write(before.Insert(at, clean), at + clean.Length);
    }

    public bool PressKey(string key)
    {
        switch (key)
        {
            case "backspace" or "delete" when _isChosen:
                Write("", 0);
                break;
            case "backspace":
                var before = Step(-1);
                Write(Text.Remove(before, _at - before), before);
                break;
            case "delete":
                Write(Text.Remove(_at, Step(1) - _at), _at);
                break;
            case "leftArrow":
                MoveTo(Step(-1));
                break;
            case "rightArrow":
                MoveTo(Step(1));
                break;
            case "home":
                MoveTo(0);
                break;
            case "end":
                MoveTo(Text.Length);
                break;
            case "enter" or "numpadEnter":
                World.Input.TextFocus = null;
                _submitted.Invoke(Text);
                break;
            case "escape":
                World.Input.TextFocus = null;
                // The window with the field handles this key, too, and closes.
                return false;
            default:
                return false;
        }

        return true;
    }

    public void Click(PointerEvent? pointer = null)
    {
        Focus();
        MoveTo(pointer is null ? Text.Length : _label.IndexAt(_label.Rect.ToLocal(pointer.Position, pointer.PressCamera)));
    }

    protected override void WhenCreated()
    {
        // Players' texts may contain tags, which are shown as they are.
        _label.Markup = false;
        _at = Text.Length;
        ShowCursor();
    }

    protected override void Frame() => ShowCursor();

    protected override void WhenDisabled()
    {
        if (IsFocused)
            World.Input.TextFocus = null;
        ShowCursor();
    }

    private void Write(string text, int at)
    {
        var isOther = text != Text;
        _label.Content = text;
        MoveTo(at);
        if (isOther)
            _changed.Invoke(text);
    }

    private void MoveTo(int at)
    {
        _at = at;
        _isChosen = false;
        _typedAt = World.Clock.RealNow;
        ShowCursor();
    }

    /// <summary>The next position to the left or right. A character can consist of two halves (surrogates).</summary>
    private int Step(int way)
    {
        var next = Math.Clamp(_at + way, 0, Text.Length);
        return next > 0 && next < Text.Length && char.IsSurrogatePair(Text[next - 1], Text[next]) ? next + way : next;
    }

    private void ShowCursor()
    {
        if (_placeholder is not null)
            _placeholder.Active = Text.Length == 0;
        ShowChoice();
        if (_cursor is null)
            return;
        var isFocused = IsFocused;
        _cursor.SceneObject.Active = isFocused && (World.Clock.RealNow - _typedAt) % (2 * Blink) < Blink;
        if (!isFocused)
            return;
        KeepInSight();
        _cursor.Position = _label.Rect.PointToWorld(new Vector3(_label.PointBefore(_at), 0));
    }

    private void ShowChoice()
    {
        if (_choice is null)
            return;
        _choice.SceneObject.Active = _isChosen && IsFocused;
        if (!_choice.SceneObject.Active)
            return;
        var (first, last) = (_label.PointBefore(0), _label.PointBefore(Text.Length));
        _choice.Position = _label.Rect.PointToWorld(new Vector3(first, 0));
        _choice.SizeDelta = _choice.SizeDelta with { X = last.X - first.X };
    }

    /// <summary>Scrolls a long text to the cursor.</summary>
    private void KeepInSight()
    {
        if (_label.Rect.ParentRect is not { } room)
            return;
        var x = room.PointToLocal(_label.Rect.PointToWorld(new Vector3(_label.PointBefore(_at), 0))).X;
        var beyond = MathF.Max(x + _cursor!.Size.X - room.Rect.Right, 0) + MathF.Min(x - room.Rect.Left, 0);
        // It doesn't move beyond its end: no space is wasted while a part of the text is hidden.
        var furthest = MathF.Min(room.Size.X - _label.PreferredWidth - _cursor.Size.X, 0);
        var shift = Math.Clamp(_label.Rect.AnchoredPosition.X - beyond, furthest, 0);
        _label.Rect.AnchoredPosition = _label.Rect.AnchoredPosition with { X = shift };
    }
}
