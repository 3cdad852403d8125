/*
 * Sets a worn item beside a candidate and marks which has the better main property. Show compares
 * the two, fills both panels and then opens the window; Init must come first, as it also prepares
 * the panels. Only the candidate's panel has its swap click passed on.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>Compares an item with the one that the hero wears in the same slot.</summary>
public sealed class UIEquipmentItemsCompareModal : UIModalWindow
{
    [Authored] private UIEquipmentItemCompareInfoPanel _equippedItemInfoPanel = null!;
    [Authored] private UIEquipmentItemCompareInfoPanel _unequippedItemInfoPanel = null!;

    private InventoryFacade _inventoryFacade = null!;

    /// <summary>Raised with the item that the player wants to put on.</summary>
    public event Action<EquipmentItemModel>? SwapClicked;

    public void Init(InventoryFacade inventoryFacade)
    {
        _inventoryFacade = inventoryFacade;
        _equippedItemInfoPanel.Init(inventoryFacade);
        _unequippedItemInfoPanel.Init(inventoryFacade);
    }

    public void Show(HeroItemModel hero, EquipmentItemModel equippedItem, EquipmentItemModel unequippedItem)
    {
        // One level serves both items, so they must belong in the same slot; the difference then
        // comes from the items alone.
        var level = _inventoryFacade.GetSlot(equippedItem.Config.Type).Level;
        var (worn, other) = (MainPropertyOf(equippedItem), MainPropertyOf(unequippedItem));
        // Values of different properties can't be ranked, so they give 0 and no arrows. With 120
        // worn against 150 the result is below 0: the worn item is marked worse and, by the
        // changed sign, the other better.
        var comparison = worn.Property == other.Property ? worn.Value.CompareTo(other.Value) : 0;
        _equippedItemInfoPanel.Show(hero, equippedItem, comparison);
        _unequippedItemInfoPanel.Show(hero, unequippedItem, -comparison);
        Show();

        UnitPropertyModification MainPropertyOf(EquipmentItemModel item) =>
            EquipmentRarityPropertiesUtils.GetMainEquipmentRarityProperty(item.Config.RarityProperties, item.Rarity).GetLevelUnitPropertyModification(level);
    }

    protected override void WhenEnabled() => _unequippedItemInfoPanel.SwapClicked += RaiseSwapClicked;

    protected override void WhenDisabled() => _unequippedItemInfoPanel.SwapClicked -= RaiseSwapClicked;

    private void RaiseSwapClicked(EquipmentItemModel item) => SwapClicked?.Invoke(item);
}
