namespace Engine;

/// <summary>Shows a value between two bounds as a bar, or lets players change it with a knob.</summary>
public sealed class Slider : SceneComponent, IPointerDown, IDrag
{
    [Authored] private float _min;
    [Authored] private float _max = 1;
    [Authored] private float _value;
    [Authored] private bool _interactable = true;
    [Authored] private bool _isVertical;
    [Authored] private SceneEvent<float> _changed = new();

    [Authored] private UiRect? _bar;
    [Authored] private UiRect? _knob;

    public SceneEvent<float> Changed => _changed;

    public float Min
    {
        get => _min;
        set
        {
            _min = value;
            Set(_value, raiseEvent: true);
        }
    }

    public float Max
    {
        get => _max;
        set
        {
            _max = value;
            Set(_value, raiseEvent: true);
        }
    }

    public float Value
    {
        get => _value;
        set => Set(value, raiseEvent: true);
    }

    /// <summary>Switch it off for bars that only show something.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            _interactable = value;
            if (Get<CanvasGroup>() is { } group)
                group.Alpha = _interactable ? 1 : Theme.DisabledAlpha;
        }
    }

    /// <summary>Extends from the start of its parent to the value.</summary>
    public UiRect? Bar
    {
        get => _bar;
        set
        {
            _bar = value;
            ShowValue();
        }
    }

    /// <summary>Is at the position of the value in its parent.</summary>
    public UiRect? Knob
    {
        get => _knob;
        set
        {
            _knob = value;
            ShowValue();
        }
    }

    /// <summary>Raises no event, so that code that fills a window doesn't cause a change of what it shows.</summary>
    public void SetSilently(float value) => Set(value, raiseEvent: false);

    void IPointerDown.PointerDown(PointerEvent? pointer) => Follow(pointer);

    void IDrag.Drag(PointerEvent? pointer) => Follow(pointer);

    protected override void WhenCreated()
    {
        _value = Clamp(_value);
        ShowValue();
    }

    private float Clamp(float value) => MathF.Max(MathF.Min(value, _max), _min);

    private void Set(float value, bool raiseEvent)
    {
        value = Clamp(value);
        var isOther = value != _value;
        _value = value;
        // A new bound changes the length of the bar, too.
        ShowValue();
        if (isOther && raiseEvent)
            _changed.Invoke(value);
    }

    private void ShowValue()
    {
        var ratio = _max > _min ? (_value - _min) / (_max - _min) : 0;
        var axis = _isVertical ? 1 : 0;
        if (_bar is not null)
        {
            var end = _bar.AnchorMax;
            end[axis] = ratio;
            _bar.AnchorMax = end;
        }

        if (_knob is not null)
        {
            var (start, end) = (_knob.AnchorMin, _knob.AnchorMax);
            start[axis] = end[axis] = ratio;
            _knob.AnchorMin = start;
            _knob.AnchorMax = end;
        }
    }

    private void Follow(PointerEvent? pointer)
    {
        if (!_interactable || pointer is null)
            return;
        var track = (_knob ?? _bar)?.ParentRect ?? (UiRect)Transform;
        var (area, axis) = (track.Rect, _isVertical ? 1 : 0);
        if (area.Size[axis] <= 0)
            return;
        var ratio = (track.ToLocal(pointer.Position, pointer.PressCamera)[axis] - area.Position[axis]) / area.Size[axis];
        Value = _min + Math.Clamp(ratio, 0, 1) * (_max - _min);
    }
}
