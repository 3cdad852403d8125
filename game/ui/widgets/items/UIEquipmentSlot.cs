namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>The place for one kind of equipment, with what a hero carries there.</summary>
public sealed class UIEquipmentSlot : SceneComponent
{
    [Authored] private SceneObject _slotTypeIcon = null!;
    [Authored] private SceneObject _equipmentLayout = null!;
    [Authored] private LocalText _levelTextParams = null!;
    [Authored] private UIEquipmentItemCard _equipmentCard = null!;
    [Authored] private SceneObject _upgradeNotificator = null!;
    [Authored("slot")] private EquipmentType _type;

    private InventoryFacade _inventoryFacade = null!;

    public event Action<UIEquipmentSlot>? Clicked;

    public EquipmentType Type => _type;

    /// <summary>The slot that was last shown.</summary>
    public EquipmentSlotModel Slot { get; private set; } = null!;

    /// <summary>The card keeps its data when the slot is emptied.</summary>
    public EquipmentItemModel Equipment => _equipmentCard.Data.Equipment;

    public void Init(InventoryFacade inventoryFacade) => _inventoryFacade = inventoryFacade;

    /// <param name="slotEquipment">The item that the hero on the screen wears there.</param>
    public void SetData(EquipmentSlotModel slot, EquipmentItemModel? slotEquipment)
    {
        Slot = slot;
        SetLevel(slot.GetUILevel());
        _upgradeNotificator.Active = slotEquipment is not null && _inventoryFacade.CanSlotBeUpgraded(slot.Type) && _inventoryFacade.CanPayForSlotUpgrade(slot.Type);
        SetEquipmentLayoutActive(slotEquipment is not null);
        if (slotEquipment is not null)
            _equipmentCard.Data = EquipmentItemCardData.From(slotEquipment);
    }

    public void SetLevel(int level) => _levelTextParams.Set("LEVEL", level.ToString(System.Globalization.CultureInfo.InvariantCulture));

    public void SetEquipmentLayoutActive(bool isActive)
    {
        _equipmentLayout.Active = isActive;
        _slotTypeIcon.Active = !isActive;
    }

    protected override void WhenCreated()
    {
        // A window fills its slots before it is first shown: only a slot without data starts empty.
        if (Slot is not null)
            return;
        SetEquipmentLayoutActive(false);
        _upgradeNotificator.Active = false;
    }

    protected override void WhenEnabled() => _equipmentCard.Clicked += RaiseClicked;

    protected override void WhenDisabled() => _equipmentCard.Clicked -= RaiseClicked;

    private void RaiseClicked(UIEquipmentItemCard card) => Clicked?.Invoke(this);
}
