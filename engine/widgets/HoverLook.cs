namespace Engine;

/// <summary>
/// Highlights a panel under the mouse. This is for clickable objects that don't look like a <see cref="Button"/>. If
/// the object has a disabled button, it does nothing.
/// </summary>
public sealed class HoverLook : SceneComponent, IHover
{
    [Authored, Themed(ThemePart.Button)] private string _kind = "field";

    /// <summary>The image to highlight. The default is the image on the same object.</summary>
    [Authored] private Image? _panel;

    /// <summary>The kind of button in the theme whose normal and highlighted panels it uses.</summary>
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
