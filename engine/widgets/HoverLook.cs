namespace Engine;

/// <summary>
/// Lets a panel answer to the mouse: for whatever can be pressed and has no looks of a <see cref="Button"/>. Beside a button
/// that is off it does nothing.
/// </summary>
public sealed class HoverLook : SceneComponent, IHover
{
    [Authored, Themed(ThemePart.Button)] private string _kind = "field";

    /// <summary>The image of the same object unless it is set.</summary>
    [Authored] private Image? _panel;

    /// <summary>The looks in the theme, of which it takes the normal one and the one under the mouse.</summary>
    public string Kind
    {
        get => _kind;
        init => _kind = value;
    }

    public Image? Panel
    {
        get => _panel;
        init => _panel = value;
    }

    void IHover.Hover(bool isOver) => Show(isOver && Get<Button>() is not { Interactable: false });

    protected override void WhenEnabled() => Show(false);

    private void Show(bool isOver)
    {
        var look = Theme.BuiltIn.Button(_kind);
        if ((_panel ??= Get<Image>()) is { } panel)
            panel.Look = (isOver ? look.Hovered : look.Normal).Panel;
    }
}
