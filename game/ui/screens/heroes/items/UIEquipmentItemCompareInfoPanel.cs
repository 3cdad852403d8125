/*
 * Fills one side of an equipment comparison. The texts, card and properties come from an
 * EquipmentItemDescription, and the panel itself decides on the swap button and the equipped mark.
 * Init has to run before Show, which needs both the inventory and the description that Init sets.
 * A click on the button leaves as SwapClicked, with the item of the last Show.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>One of two items that are compared.</summary>
public sealed class UIEquipmentItemCompareInfoPanel : SceneComponent
{
    [Authored] private LocalText _itemName = null!;
    [Authored] private LocalText _rarityName = null!;
    [Authored] private Image _rarityBackground = null!;
    [Authored] private UIEquipmentItemCard _equipmentCard = null!;
    [Authored] private LocalText _itemLevelParams = null!;
    [Authored] private LocalText _itemDescription = null!;
    [Authored] private UIButton _swapButton = null!;
    [Authored] private SceneObject _equippedLayout = null!;
    [Authored] private TemplatePoolConfig<UIEquipmentItemRarityProperty, ReferencePoolConfig> _rarityPropertyPoolConfig = null!;
    [Authored] private EntityRarityColorMap _rarityColors = null!;

    private InventoryFacade _inventoryFacade = null!;
    private EquipmentItemDescription _description = null!;

    public event Action<EquipmentItemModel>? SwapClicked;

    /// <summary>The item that was last shown.</summary>
    public EquipmentItemModel Item { get; private set; } = null!;

    public void Init(InventoryFacade inventoryFacade)
    {
        _inventoryFacade = inventoryFacade;
        _description = new(_itemName, _rarityName, _rarityBackground, _equipmentCard, _itemLevelParams, _itemDescription, _rarityColors, _rarityPropertyPoolConfig);
    }

    /// <param name="basePropertyComparison">Below 0 the item's main property is worse than the other's, above 0 better.</param>
    public void Show(HeroItemModel hero, EquipmentItemModel item, int basePropertyComparison)
    {
        Item = item;
        var slot = _inventoryFacade.GetSlot(item.Config.Type);
        _description.Show(item, slot, basePropertyComparison);
        var worn = _inventoryFacade.GetSlotEquipment(hero, slot.Type);
        // An empty slot shows neither the button nor the mark. If the hero wears item 7, a panel
        // for item 7 gets the mark and one for item 9 the button.
        _swapButton.SceneObject.Active = worn is not null && worn.Id != item.Id;
        _equippedLayout.Active = worn?.Id == item.Id;
    }

    /// <summary>
    /// A named method and not a lambda, so that WhenDisabled removes the same handler; otherwise a
    /// panel enabled twice would raise SwapClicked twice for one click.
    /// </summary>
    protected override void WhenEnabled() => _swapButton.Clicked.Add(RaiseSwapClicked);

    protected override void WhenDisabled() => _swapButton.Clicked.Remove(RaiseSwapClicked);

    private void RaiseSwapClicked() => SwapClicked?.Invoke(Item);
}
