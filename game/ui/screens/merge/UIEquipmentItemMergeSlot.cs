/*
 * Shows one item, or nothing, and reports clicks on its card. Setting Item fills the card and then
 * shows or hides it.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>A slot for one of the items of a merge.</summary>
public sealed class UIEquipmentItemMergeSlot : SceneComponent
{
    [Authored, Fill(From.Children, inactive: true)] private UIEquipmentItemCard _card = null!;

    private EquipmentItemModel? _item;

    public event Action<UIEquipmentItemMergeSlot>? Clicked;

    public EquipmentItemModel? Item
    {
        get => _item;
        set
        {
            if (_item == value)
                return;
            _item = value;
            // Null leaves the old data in the card, which is only hidden.
            if (value is not null)
                _card.SetData(EquipmentItemCardData.From(value));
            UpdateLayout();
        }
    }

    public void UpdateLayout() => _card.SceneObject.Active = _item is not null;

    protected override void WhenStarted()
    {
        _card.Clicked += _ => Clicked?.Invoke(this);
        // Needed for a slot that starts empty: setting null on it returns early and would never
        // hide the card.
        UpdateLayout();
    }
}
