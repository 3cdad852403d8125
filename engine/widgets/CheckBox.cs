namespace Engine;

/// <summary>
/// A box that is on or off. In a <see cref="CheckGroup"/>, one box is on at a time, and clicking that one changes
/// nothing. With a <see cref="CanvasGroup"/> on the same object, it fades while it can't be changed.
/// </summary>
public sealed class CheckBox : SceneComponent, IClick
{
    [Authored("isOn")] private bool _on;
    [Authored] private bool _interactable = true;
    [Authored] private CheckGroup? _group;
    [Authored] private SceneEvent<bool> _changed = new();

    [Authored] private SceneObject? _onLayout;
    [Authored] private SceneObject? _offLayout;

    public SceneEvent<bool> Changed => _changed;

    public bool On
    {
        get => _on;
        set => Set(value, raiseEvent: true);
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

    public CheckGroup? Group
    {
        get => _group.OrNull();
        set
        {
            if (_group == value)
                return;
            _group?.Leave(this);
            _group = value;
            if (_on)
                _group?.Choose(this, raiseEvent: true);
        }
    }

    /// <summary>Shown while it is on.</summary>
    public SceneObject? OnLayout
    {
        get => _onLayout;
        set
        {
            _onLayout = value;
            ShowState();
        }
    }

    /// <summary>Shown while it is off.</summary>
    public SceneObject? OffLayout
    {
        get => _offLayout;
        set
        {
            _offLayout = value;
            ShowState();
        }
    }

    /// <summary>Raises no event, so that code that fills a window doesn't cause a change of what it shows.</summary>
    public void SetSilently(bool on) => Set(on, raiseEvent: false);

    public void Click(PointerEvent? pointer = null)
    {
        if (_interactable && !(_on && Group is not null))
            On = !_on;
    }

    protected override void WhenCreated()
    {
        if (_on)
            Group?.Choose(this, raiseEvent: false);
        ShowState();
    }

    protected override void WhenDestroyed() => Group?.Leave(this);

    private void Set(bool on, bool raiseEvent)
    {
        if (_on == on)
            return;
        _on = on;
        if (on)
            Group?.Choose(this, raiseEvent);
        else
            Group?.Leave(this);
        ShowState();
        if (raiseEvent)
            _changed.Invoke(on);
    }

    private void ShowState()
    {
        if (_onLayout is not null)
            _onLayout.Active = _on;
        if (_offLayout is not null)
            _offLayout.Active = !_on;
        if (Get<CanvasGroup>() is { } group)
            group.Alpha = _interactable ? 1 : Theme.DisabledAlpha;
    }
}
