namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>The slots of a hero.</summary>
public sealed class UIEquipmentSlotCollection : SceneComponent
{
    [Authored, Fill(From.Children, inactive: true)] private UIEquipmentSlot[] _slots = null!;

    private Dictionary<EquipmentType, UIEquipmentSlot>? _slotMap;

    // Created at its first use, because a window is filled before its own start.
    private Dictionary<EquipmentType, UIEquipmentSlot> SlotMap => _slotMap ??= _slots.ToDictionary(slot => slot.Type);

    public IReadOnlyList<UIEquipmentSlot> GetAll() => _slots;

    public UIEquipmentSlot Get(EquipmentType type) => SlotMap[type];
}
