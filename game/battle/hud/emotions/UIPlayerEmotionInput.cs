namespace Vortane.Core.UI;

/// <summary>
/// Press, drag to an emotion, release. The finger need not reach it: the distance, a multiple of the panel's width, is
/// divided among the emotions. While the key is held down, the mouse is used like the finger instead of turning the
/// hero.
/// </summary>
public sealed class UIPlayerEmotionInput : SceneComponent, IPointerDown, IDrag, IPointerUp
{
    /// <summary>Units of the interface for each degree that the mouse would turn the hero.</summary>
    private const float WayOfDegree = 14;

    [Authored] private SceneObject _emotionsBlock = null!;

    [Authored, Fill(From.Children, inactive: true)] private UIPlayerEmotionButton[] _buttons = null!;

    /// <summary>The length of the finger's way as a multiple of the panel's width.</summary>
    [Authored] private float _sensitivity = 7;

    [Authored] private string _key = "";

    private PlayerInput _input = null!;
    private UIPlayerEmotionButton? _selectedBtn;
    private InputControl? _keyControl;
    private Vector2 _currentPosition;

    private UiRect Panel => (UiRect)Transform;

    private float Way => Panel.Rect.Width * _sensitivity;

    [Inject]
    public void ComponentConstruct(PlayerInput input) => _input = input;

    public void ShowEmotions() => _emotionsBlock.Active = true;

    public void HideEmotions() => _emotionsBlock.Active = false;

    public void PointerDown(PointerEvent? pointer)
    {
        if (pointer is not null)
            Begin(pointer.Position);
    }

    public void Drag(PointerEvent? pointer)
    {
        if (pointer is not null)
            UpdateSelection(pointer.Position);
    }

    public void PointerUp(PointerEvent? pointer)
    {
        HideEmotions();
        if (_selectedBtn is { } selected)
            _input.InvokeEmotion(selected.Index);
        _selectedBtn = null;
    }

    protected override void WhenCreated() => _keyControl = World.Input.Find(_key);

    protected override void WhenEnabled()
    {
        HideEmotions();
        _input.Emotion.Add(OnEmotion);
    }

    protected override void WhenDisabled()
    {
        Cancel();
        _input.Emotion.Remove(OnEmotion);
    }

    protected override void Frame()
    {
        // Cancelled when a dialog covers the controls.
        if (!_input.SceneObject.ActiveInScene)
        {
            if (_input.LookTaker is not null)
                Cancel();
            return;
        }

        var isHeld = _keyControl is { Value.X: > 0 };
        if (isHeld == _input.LookTaker is not null)
            return;
        _input.LookTaker = isHeld ? Follow : null;
        if (isHeld)
            Begin(new(Transform.Position.X, Transform.Position.Y));
        else
            PointerUp(null);
    }

    private void OnEmotion(int index) => HideEmotions();

    private void Cancel()
    {
        HideEmotions();
        _input.LookTaker = null;
        _selectedBtn = null;
    }

    /// <summary>Clamped between the first and the last emotion, so that turning back has an immediate effect.</summary>
    private void Follow(Vector2 look)
    {
        var (scale, middle) = (World.Canvases.Scale, Transform.Position.X);
        var most = Way * scale / 2;
        var x = Math.Clamp(_currentPosition.X + look.X * WayOfDegree * scale, middle - most, middle + most);
        UpdateSelection(_currentPosition with { X = x });
    }

    private void Begin(Vector2 position)
    {
        ShowEmotions();
        UpdateSelection(position);
    }

    private void UpdateSelection(Vector2 position)
    {
        _currentPosition = position;
        _selectedBtn = null;
        var index = _buttons.Length - 1 - GetSegment(position);
        foreach (var button in _buttons)
        {
            button.SetSelected(false);
            if (button.Index == index || button.CheckPointer(position))
                _selectedBtn = button;
        }

        _selectedBtn?.SetSelected(true);
    }

    private int GetSegment(Vector2 position) =>
        Math.Clamp((int)MathF.Floor((Panel.ToLocal(position).X / Way + 0.5f) * _buttons.Length), 0, _buttons.Length - 1);
}
