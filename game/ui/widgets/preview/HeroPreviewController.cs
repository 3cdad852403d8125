/*
 * Translates hero and equipment events into calls to the preview controller beside it, which owns
 * the model. The events serve only as signals: hero and weapon are read afresh from the inventory
 * each time. The unit is always set before the weapon, because the weapon goes onto the current
 * model and is dropped if there is none.
 */
namespace Vortane.Core.UI;

/// <summary>Keeps a preview up to date with the selected hero and weapon.</summary>
public sealed class HeroPreviewController : SceneComponent
{
    [Authored, Fill(From.Own)] private UnitPreviewController _previewController = null!;

    private readonly Subscriptions _subscriptions = new();
    private HeroService _heroService = null!;
    private EquipmentSlotService _slotService = null!;
    private InventoryFacade _inventoryFacade = null!;

    [Inject]
    public void Constructor(HeroService heroService, EquipmentSlotService slotService, InventoryFacade inventoryFacade) =>
        (_heroService, _slotService, _inventoryFacade) = (heroService, slotService, inventoryFacade);

    protected override void WhenStarted()
    {
        _subscriptions.Add<Action<string>>(_ => Show(), on => _heroService.Selected += on, off => _heroService.Selected -= off);
        _subscriptions.Add<Action<EquipmentType, string>>(ShowWeaponOf, on => _slotService.EquipmentEquipped += on, off => _slotService.EquipmentEquipped -= off);
        _subscriptions.Add<Action<EquipmentType, string>>(ShowWeaponOf, on => _slotService.EquipmentUnequipped += on, off => _slotService.EquipmentUnequipped -= off);
        // Shows the present state once, as the events only report changes.
        Show();
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void Show()
    {
        // The preview controller returns early for a unit with the same id, so its model and
        // rotation survive a repeated selection.
        _previewController.ShowUnit(_inventoryFacade.GetSelectedHero()?.Config.Config);
        ShowWeapon();
    }

    /// <summary>
    /// Serves both equipping and unequipping; other kinds of equipment don't show on the model, so
    /// they are passed over.
    /// </summary>
    private void ShowWeaponOf(EquipmentType type, string id)
    {
        if (type == EquipmentType.RangeWeapon)
            ShowWeapon();
    }

    /// <summary>
    /// With nothing in the weapon slot, null is passed on; no default weapon is chosen here.
    /// </summary>
    private void ShowWeapon() => _previewController.ShowUnitWeapon(_inventoryFacade.FindEquippedRangeWeapon());
}
