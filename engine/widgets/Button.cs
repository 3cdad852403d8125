namespace Engine;

/// <summary>
/// A button. Its kind determines how each of its states looks in the theme; without a kind, only the template does.
/// While it isn't interactable, it raises no clicks and lets none through to what is behind it, but other components of
/// its object are still notified.
/// </summary>
public sealed class Button : SceneComponent, IPointerDown, IPointerUp, IClick, IHover
{
    [Authored, Themed(ThemePart.Button)] private string? _kind;
    [Authored] private bool _interactable = true;
    [Authored] private SceneEvent _clicked = new();
    [Authored] private string? _cost;

    /// <summary>The image that shows the panel of each state. The default is the image on the same object.</summary>
    [Authored] private Image? _panel;

    /// <summary>The texts and icons that get the colour of each state. The default is the first text below.</summary>
    [Authored] private Graphic[] _content = [];

    private bool _isPressed;
    private bool _isHovered;
    private bool _isWaiting;
    private Image? _spinner;
    private ReadingTime? _readingTime;

    public SceneEvent Clicked => _clicked;

    /// <summary>The name of its kind in the theme, or null.</summary>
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

    /// <summary>Set it between a press and its result: the button shows that something is going on and ignores clicks.</summary>
    public bool IsWaiting
    {
        get => _isWaiting;
        set
        {
            _isWaiting = value;
            ShowState();
        }
    }

    /// <summary>
    /// The name of what a press costs the player, or null. Presses only count once the player has had time to read it.
    /// </summary>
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
