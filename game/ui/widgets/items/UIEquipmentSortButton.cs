/*
 * Steps through the equipment sort orders on each press, shows the current one through a text term
 * built from its name, and tells listeners which order now holds. Setting the order from code
 * changes the text but raises no event.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>Changes to the next order of a list of equipment.</summary>
public sealed class UIEquipmentSortButton : SceneComponent
{
    [Authored, Fill(From.Own)] private Button _button = null!;
    [Authored] private LocalText _text = null!;

    private EquipmentSortType _type;

    public event Action<EquipmentSortType>? Clicked;

    public EquipmentSortType Type
    {
        get => _type;
        set => SetType(value);
    }

    public void SetType(EquipmentSortType type)
    {
        _type = type;
        _text.Term = $"Inventory/EquipmentSortType/{type}";
    }

    protected override void WhenEnabled() => _button.Clicked.Add(ShowNext);

    protected override void WhenDisabled() => _button.Clicked.Remove(ShowNext);

    private void ShowNext()
    {
        // Level wraps round to Quality; any other order moves to the next enum number, so the
        // numbers between the two must have no gaps.
        SetType(_type == EquipmentSortType.Level ? EquipmentSortType.Quality : _type + 1);
        Clicked?.Invoke(_type);
    }
}
