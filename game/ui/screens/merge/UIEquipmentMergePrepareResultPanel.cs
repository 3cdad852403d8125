/*
 * Mirrors the shared merge selection into a row of slots and previews the outcome. Each
 * SelectionItemsChanged event refills the slots, asks the merge service what the main item could
 * become, and then refreshes the hint and the property text from that state. A click on a filled
 * slot only removes the item from the shared data; the handler redraws nothing itself and leaves
 * that to the event. Init has to run before the component starts, because WhenStarted subscribes
 * to the data that Init stores.
 */
using System.Text;

namespace Vortane.Core.UI.Screens;

/// <summary>Shows the selected items, what is still missing, and the item that the merge would give.</summary>
public sealed class UIEquipmentMergePrepareResultPanel : SceneComponent
{
    private const string RaisedValueColor = "#68CD3B";

    [Authored] private UIEquipmentItemMergeSlot[] _mergeSelectionSlots = [];
    [Authored] private UIEquipmentItemMergeSlot _mergeResultSlot = null!;
    [Authored] private Text _mergeResultProperties = null!;
    [Authored] private LocalText _mergeInfo = null!;
    [Authored] private Term _mergeInfoNoItemsTerm;
    [Authored] private Term _mergeInfoAnyItemsTerm;
    [Authored] private Term _mergeInfoReadyTerm;

    private InventoryFacade _inventoryFacade = null!;
    private EquipmentMergeService _equipmentMergeService = null!;
    private EquipmentMergeScreenData _equipmentMergeScreenData = null!;

    public void Init(InventoryFacade inventoryFacade, EquipmentMergeService equipmentMergeService, EquipmentMergeScreenData equipmentMergeScreenData) =>
        (_inventoryFacade, _equipmentMergeService, _equipmentMergeScreenData) = (inventoryFacade, equipmentMergeService, equipmentMergeScreenData);

    public void UpdateMergeInfo()
    {
        // If three items are required and one is selected, this is 2; at zero or below the ready
        // text is chosen.
        var missing = EquipmentMergeService.RequiredMergeItems - _equipmentMergeScreenData.SelectedItems.Count;
        if (_equipmentMergeScreenData.MainItem is not { } mainItem)
        {
            _mergeInfo.Term = _mergeInfoNoItemsTerm;
            return;
        }

        // Both values are set without a refresh and before the term, so that the text isn't
        // redrawn from a mix of old and new parts.
        _mergeInfo.Set("ITEMS_COUNT", $"{missing}", refresh: false);
        _mergeInfo.Set("ITEM_NAME", mainItem.Config.Name.Name, refresh: false, translate: true);
        _mergeInfo.Term = missing > 0 ? _mergeInfoAnyItemsTerm : _mergeInfoReadyTerm;
    }

    public void UpdateMergeResultProperties()
    {
        // The result is read from the slot, not from the service, so the slot has to be filled
        // before this is called.
        var (mainItem, result) = (_equipmentMergeScreenData.MainItem, _mergeResultSlot.Item);
        _mergeResultProperties.SceneObject.Active = mainItem is not null && result is not null;
        if (mainItem is not null && result is not null)
            _mergeResultProperties.Content = DescribeResult(EquipmentMergeChange.Of(result.Config, mainItem.Rarity, result.Rarity, _inventoryFacade.GetSlot(result.Config.Type).Level));
    }

    protected override void WhenStarted()
    {
        foreach (var slot in _mergeSelectionSlots)
            slot.Clicked += OnMergeSlotClicked;
        _equipmentMergeScreenData.SelectionItemsChanged += OnSelectionItemsChanged;
        // Draws the selection as it is now, since the event only reports later changes.
        OnSelectionItemsChanged();
    }

    protected override void WhenDestroyed()
    {
        // The data is still null if the panel is destroyed before Init was called.
        if (_equipmentMergeScreenData is not null)
            _equipmentMergeScreenData.SelectionItemsChanged -= OnSelectionItemsChanged;
    }

    private static string DescribeResult(in EquipmentMergeChange change)
    {
        var lines = new StringBuilder();
        if (change.HasMainProperty)
        {
            lines.Append(change.OldMainProperty.ToText());
            // An old value of 10 and a new one of 12 add " > " and a coloured 12 to the line;
            // nearly equal values leave the old text alone.
            if (!change.OldMainProperty.Value.Near(change.NewMainProperty.Value))
                lines.Append(" > ").Append(change.NewMainProperty.ToChangingStringValue().ColorizeHtml(RaisedValueColor));
            lines.AppendLine();
        }

        if (change.PersistentProperty is { } persistentProperty)
            lines.AppendLine(persistentProperty.ToText());
        return lines.ToString();
    }

    private void OnMergeSlotClicked(UIEquipmentItemMergeSlot slot)
    {
        if (slot.Item is not null)
            _equipmentMergeScreenData.RemoveSelectedItem(slot.Item);
    }

    private void OnSelectionItemsChanged()
    {
        // Slots past the end of the selection get null, which empties those that were filled
        // before.
        for (var i = 0; i < _mergeSelectionSlots.Length; i++)
            _mergeSelectionSlots[i].Item = _equipmentMergeScreenData.SelectedItems.ElementAtOrDefault(i);
        _mergeResultSlot.Item = _equipmentMergeScreenData.MainItem is { } mainItem ? _equipmentMergeService.GetPotentialMergeResult(mainItem) : null;
        UpdateMergeInfo();
        UpdateMergeResultProperties();
    }
}
