namespace Vortane.Core.UI;

/// <summary>
/// Press, go to an emotion, let go. The finger need not reach it: the whole width above and beside the panel is divided
/// among the emotions.
/// </summary>
public sealed class UIPlayerEmotionInput : SceneComponent, IPointerDown, IDrag, IPointerUp
{
    [Authored] private SceneObject _emotionsBlock = null!;

    [Authored, Fill(From.Children, inactive: true)] private UIPlayerEmotionButton[] _buttons = null!;

    /// <summary>How many times as wide as the panel the finger's way is.</summary>
    [Authored] private float _sensitivity = 7;

    private PlayerInput _input = null!;
    private UIPlayerEmotionButton? _selectedBtn;

    [Inject]
    public void ComponentConstruct(PlayerInput input) => _input = input;

    public void ShowEmotions() => _emotionsBlock.Active = true;

    public void HideEmotions() => _emotionsBlock.Active = false;

    public void PointerDown(PointerEvent? pointer)
    {
        ShowEmotions();
        UpdateSelection(pointer);
    }

    public void Drag(PointerEvent? pointer) => UpdateSelection(pointer);

    public void PointerUp(PointerEvent? pointer)
    {
        HideEmotions();
        if (_selectedBtn is { } selected)
            _input.InvokeEmotion(selected.Index);
        _selectedBtn = null;
    }

    protected override void WhenEnabled()
    {
        HideEmotions();
        _input.Emotion.Add(OnEmotion);
    }

    protected override void WhenDisabled()
    {
        HideEmotions();
        _input.Emotion.Remove(OnEmotion);
    }

    private void OnEmotion(int index) => HideEmotions();

    private void UpdateSelection(PointerEvent? pointer)
    {
        _selectedBtn = null;
        if (pointer is null)
            return;
        var index = _buttons.Length - 1 - GetSegment(pointer.Position);
        foreach (var button in _buttons)
        {
            button.SetSelected(false);
            if (button.Index == index || button.CheckPointer(pointer.Position))
                _selectedBtn = button;
        }

        _selectedBtn?.SetSelected(true);
    }

    private int GetSegment(Vector2 position)
    {
        var panel = (UiRect)Transform;
        var way = panel.Rect.Width * _sensitivity;
        return Math.Clamp((int)MathF.Floor((panel.ToLocal(position).X + way / 2) / way * _buttons.Length), 0, _buttons.Length - 1);
    }
}
