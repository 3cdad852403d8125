namespace Engine;

/// <summary>
/// Something to press. It looks as its kind in the theme says, in each of its states; without a kind the template
/// alone decides. Switched to not interactable it passes no click on, and lets none through to what lies behind;
/// other components of its object still hear of the press.
/// </summary>
public sealed class Button : SceneComponent, IPointerDown, IPointerUp, IClick, IHover
{
    [Authored, Themed(ThemePart.Button)] private string? _kind;
    [Authored] private bool _interactable = true;
    [Authored] private SceneEvent _clicked = new();
    [Authored] private string? _cost;

    /// <summary>Takes the panel of a state; the image of the same object unless it is set.</summary>
    [Authored] private Image? _panel;

    /// <summary>Letters and icons that take the colour of a state; the first text below unless they are set.</summary>
    [Authored] private Graphic[] _content = [];

    private bool _isPressed;
    private bool _isHovered;
    private bool _isWaiting;
    private Image? _spinner;
    private ReadingTime? _readingTime;

    public SceneEvent Clicked => _clicked;

    /// <summary>The name of its looks in the theme, or none.</summary>
    public string? Kind
    {
        get => _kind;
        set
        {
            _kind = value;
            ShowState();
        }
    }

    public bool Interactable
    {
        get => _interactable;
        set
        {
            _interactable = value;
            ShowState();
        }
    }

    /// <summary>Between a press and its answer: it shows that something is going on, and takes no second click.</summary>
    public bool IsWaiting
    {
        get => _isWaiting;
        set
        {
            _isWaiting = value;
            ShowState();
        }
    }

    /// <summary>What a press takes from the player, by its name, or none. He gets the time to read it before one counts.</summary>
    public string? Cost
    {
        get => _cost;
        set
        {
            if (_cost == value)
                return;
            _cost = value;
            _readingTime?.Restart();
            FollowCost();
        }
    }

    void IPointerDown.PointerDown(PointerEvent? pointer)
    {
        _isPressed = true;
        ShowState();
    }

    void IPointerUp.PointerUp(PointerEvent? pointer)
    {
        _isPressed = false;
        ShowState();
    }

    void IHover.Hover(bool isOver)
    {
        _isHovered = isOver;
        ShowState();
    }

    public void Click(PointerEvent? pointer = null)
    {
        if (_interactable && !_isWaiting && (_cost is null || _readingTime!.TakesPress()))
            _clicked.Invoke();
    }

    protected override void WhenCreated() => FollowCost();

    protected override void WhenEnabled() => ShowState();

    protected override void WhenDisabled() => _isPressed = _isHovered = false;

    private void FollowCost()
    {
        if (_cost is not null)
            _readingTime ??= Get<ReadingTime>() ?? SceneObject.Add<ReadingTime>();
    }

    private void ShowState()
    {
        if (_kind is null || !IsWorking)
            return;
        var look = Theme.BuiltIn.Button(_kind);
        var state = !_interactable ? look.Disabled : _isWaiting ? look.Waiting : _isPressed ? look.Pressed : _isHovered ? look.Hovered : look.Normal;
        if ((_panel ??= Get<Image>()) is { } panel)
            panel.Look = state.Panel;
        if (_content.Length == 0 && GetBelow<Text>(inactive: true) is { } label)
            _content = [label];
        foreach (var graphic in _content)
            graphic.ColorRole = state.Color;
        if (_isWaiting && _spinner is null && Transform is UiRect rect)
            _spinner = Spinner.AddTo(rect, size: 28, fromRight: 14);
        if (_spinner is null)
            return;
        _spinner.ColorRole = state.Color;
        _spinner.SceneObject.Active = _isWaiting && _interactable;
    }
}
