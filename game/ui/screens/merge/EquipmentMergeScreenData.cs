namespace Vortane.Core.UI.Screens;

/// <summary>The player's selection for a merge, shared by all panels of its screen.</summary>
public sealed class EquipmentMergeScreenData
{
    private readonly List<EquipmentItemModel> _selectedItems = [];
    private EquipmentType? _filter;

    public event Action? SelectionItemsChanged;

    public event Action? FilterChanged;

    public IReadOnlyList<EquipmentItemModel> SelectedItems => _selectedItems;

    /// <summary>The item that was selected first. It is kept and upgraded; the others are used up.</summary>
    public EquipmentItemModel? MainItem => _selectedItems.FirstOrDefault();

    /// <summary>None lists all.</summary>
    public EquipmentType? Filter
    {
        get => _filter;
        set
        {
            if (_filter == value)
                return;
            _filter = value;
            FilterChanged?.Invoke();
        }
    }

    public bool IsItemSelected(EquipmentItemModel item) => _selectedItems.Contains(item);

    public void AddSelectedItem(EquipmentItemModel item)
    {
        if (IsItemSelected(item))
            return;
        _selectedItems.Add(item);
        SelectionItemsChanged?.Invoke();
    }

    /// <summary>Without the main item there is nothing to merge into, so all others are removed too.</summary>
    public void RemoveSelectedItem(EquipmentItemModel item)
    {
        var isMainItem = MainItem == item;
        if (!_selectedItems.Remove(item))
            return;
        if (isMainItem)
            _selectedItems.Clear();
        SelectionItemsChanged?.Invoke();
    }

    public void ClearSelectedItems()
    {
        _selectedItems.Clear();
        SelectionItemsChanged?.Invoke();
    }
}
