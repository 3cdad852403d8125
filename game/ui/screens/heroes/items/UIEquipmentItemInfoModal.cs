namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>
/// Shows all details of an item, with buttons for what the hero on the screen can do with it. The screen carries out
/// the actions.
/// </summary>
public sealed class UIEquipmentItemInfoModal : UIModalWindow
{
    [Authored] private LocalText _itemName = null!;
    [Authored] private LocalText _rarityName = null!;
    [Authored] private Image _rarityBackground = null!;
    [Authored] private UIEquipmentItemCard _equipmentCard = null!;
    [Authored] private LocalText _itemLevelParams = null!;
    [Authored] private LocalText _itemDescription = null!;
    [Authored] private SceneObject _upgradePricingLayout = null!;
    [Authored] private SceneObject _maxLevelReached = null!;
    [Authored] private UIPriceWidget _softUpgradePrice = null!;
    [Authored] private UIPriceWidget _tokenUpgradePrice = null!;
    [Authored] private UIButton _equipButton = null!;
    [Authored] private UIButton _unequipButton = null!;
    [Authored] private UIButton _swapButton = null!;
    [Authored] private UIButton _upgradeButton = null!;
    [Authored] private UIButton _fastUpgradeButton = null!;
    [Authored] private TemplatePoolConfig<UIEquipmentItemRarityProperty, ReferencePoolConfig> _rarityPropertyPoolConfig = null!;
    [Authored] private EntityRarityColorMap _rarityColors = null!;

    private readonly Subscriptions _subscriptions = new();
    private InventoryFacade _inventoryFacade = null!;
    private EquipmentItemDescription _description = null!;

    /// <summary>Each event has the item that is shown.</summary>
    public event Action<EquipmentItemModel>? EquipClicked;

    /// <inheritdoc cref="EquipClicked"/>
    public event Action<EquipmentItemModel>? UnequipClicked;

    /// <inheritdoc cref="EquipClicked"/>
    public event Action<EquipmentItemModel>? SwapClicked;

    /// <inheritdoc cref="EquipClicked"/>
    public event Action<EquipmentItemModel>? UpgradeClicked;

    /// <inheritdoc cref="EquipClicked"/>
    public event Action<EquipmentItemModel>? FastUpgradeClicked;

    /// <summary>The item that was last shown.</summary>
    public EquipmentItemModel SlotEquipment { get; private set; } = null!;

    public UIButton EquipButton => _equipButton;

    public UIButton UpgradeButton => _upgradeButton;

    public void Init(InventoryFacade inventoryFacade)
    {
        _inventoryFacade = inventoryFacade;
        _description = new(_itemName, _rarityName, _rarityBackground, _equipmentCard, _itemLevelParams, _itemDescription, _rarityColors, _rarityPropertyPoolConfig);
    }

    /// <param name="slot">The slot for items of this type.</param>
    /// <param name="slotEquipment">The item to show, whether the hero wears it or not.</param>
    public void Show(HeroItemModel hero, EquipmentSlotModel slot, EquipmentItemModel slotEquipment)
    {
        SlotEquipment = slotEquipment;
        _description.Show(slotEquipment, slot);
        var worn = _inventoryFacade.GetSlotEquipment(hero, slot.Type);
        var isEquipped = worn?.Id == slotEquipment.Id;
        ShowUpgrade(slot.Type, isEquipped);
        _equipButton.SceneObject.Active = worn is null;
        _unequipButton.SceneObject.Active = isEquipped;
        _swapButton.SceneObject.Active = worn is not null && !isEquipped;
        Show();
    }

    protected override void WhenEnabled()
    {
        _subscriptions.Add(_equipButton.Clicked, () => EquipClicked?.Invoke(SlotEquipment));
        _subscriptions.Add(_unequipButton.Clicked, () => UnequipClicked?.Invoke(SlotEquipment));
        _subscriptions.Add(_swapButton.Clicked, () => SwapClicked?.Invoke(SlotEquipment));
        _subscriptions.Add(_upgradeButton.Clicked, () => UpgradeClicked?.Invoke(SlotEquipment));
        _subscriptions.Add(_fastUpgradeButton.Clicked, () => FastUpgradeClicked?.Invoke(SlotEquipment));
    }

    protected override void WhenDisabled() => _subscriptions.Dispose();

    /// <summary>Doesn't check the balance: a player who can't pay is led to where the currency is sold.</summary>
    private void ShowUpgrade(EquipmentType type, bool isEquipped)
    {
        var isUpgradable = _inventoryFacade.CanSlotBeUpgraded(type);
        _upgradePricingLayout.Active = isEquipped && isUpgradable;
        _maxLevelReached.Active = isEquipped && !isUpgradable;
        foreach (var button in new[] { _upgradeButton, _fastUpgradeButton })
        {
            button.SceneObject.Active = isEquipped;
            button.IsInteractable = isUpgradable;
        }

        if (!isEquipped || !isUpgradable)
            return;
        var (softPrice, tokenPrice) = _inventoryFacade.GetSlotUpgradePrice(type);
        _softUpgradePrice.SetPrice(softPrice);
        _tokenUpgradePrice.SetPrice(tokenPrice);
    }
}
