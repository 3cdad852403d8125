/*
 * Wraps a check box with an icon and a type, and reports only the switch to on.
 */
namespace Vortane.Core.UI.Screens;

public sealed class UIEquipmentMergeFilterToggle : SceneComponent
{
    [Authored, Fill(From.Own)] private CheckBox _toggle = null!;
    [Authored] private Image _typeImage = null!;

    /// <summary>Raised when it was switched on.</summary>
    public event Action<UIEquipmentMergeFilterToggle>? Toggled;

    public CheckBox Toggle => _toggle;

    public Sprite? TypeIcon
    {
        get => _typeImage.Sprite;
        set => _typeImage.Sprite = value;
    }

    /// <summary>Null for the toggle that shows all items.</summary>
    public EquipmentType? FilterType { get; set; }

    protected override void WhenStarted() => _toggle.Changed.Add(RaiseToggled);

    private void RaiseToggled(bool isOn)
    {
        // Changing the choice in a group also switches the previous toggle off; ignoring that
        // leaves one event per choice, from the new toggle.
        if (isOn)
            Toggled?.Invoke(this);
    }
}
