/*
 * Keeps one copy of the selected hero's model at the slot and replaces it whenever the service
 * reports a selection. Equipment events only renew the weapon on the present model. The injected
 * services must be there before the start, which subscribes to them and then shows the hero that
 * is already selected. Everything that touches the model copes with there being none, since a hero
 * may have no unit config.
 */
namespace Vortane.Core.UI;

/// <summary>Puts the selected hero into a scene, with the hero's weapon, and lets the player turn the model.</summary>
public sealed class CharacterSelectionView : SceneComponent
{
    [Authored] private Transform _playerHeroSlot = null!;

    /// <summary>Degrees for a unit of input.</summary>
    [Authored] private float _rotationSensitivity = 1;

    [Authored] private Renderer? _background;

    private readonly Subscriptions _subscriptions = new();
    private InventoryFacade _inventoryFacade = null!;
    private EquipmentSlotService _equipmentSlotService = null!;
    private HeroService _heroService = null!;
    private HeroItemModel? _currentHero;
    private UnitView? _currentHeroView;

    [Inject]
    public void ComponentConstructor(InventoryFacade inventoryFacade, EquipmentSlotService equipmentSlotService, HeroService heroService)
    {
        (_inventoryFacade, _equipmentSlotService, _heroService) = (inventoryFacade, equipmentSlotService, heroService);
        if (_background is not null)
            _background.SwitchedOn = true;
    }

    public void ShowHero(HeroItemModel hero)
    {
        // The old model goes even if the same hero is shown again, and the player's turn of it
        // goes too.
        _currentHeroView?.SceneObject.Destroy();
        _currentHero = hero;
        // For a hero without a unit config the place stays empty, and later weapon changes and
        // turns do nothing.
        _currentHeroView = hero.Config.Config is { } unit ? World.Copy(unit.Preview, _playerHeroSlot) : null;
        if (_currentHeroView is null)
            return;
        _currentHeroView.Transform.Position = _playerHeroSlot.Position;
        UpdateWeapon();
    }

    [Callable]
    public void RotateHero(float offsetAngle)
    {
        // Adds to the present rotation, so successive drags accumulate. The sign is reversed: an
        // offset of 10 at sensitivity 1 turns by -10 degrees about the vertical axis.
        if (_currentHeroView is not null)
            _currentHeroView.Transform.Rotation = Angles.FromEuler(new Vector3(0, -offsetAngle * _rotationSensitivity, 0)) * _currentHeroView.Transform.Rotation;
    }

    protected override void WhenStarted()
    {
        // The type of equipment is ignored, so a change in another slot sets the same weapon
        // again.
        _subscriptions.Add<Action<EquipmentType, string>>((_, _) => UpdateWeapon(), on => _equipmentSlotService.EquipmentEquipped += on, off => _equipmentSlotService.EquipmentEquipped -= off);
        _subscriptions.Add<Action<EquipmentType, string>>((_, _) => UpdateWeapon(), on => _equipmentSlotService.EquipmentUnequipped += on, off => _equipmentSlotService.EquipmentUnequipped -= off);
        _subscriptions.Add<Action<string>>(id => ShowHero(_heroService.Get(id)), on => _heroService.Selected += on, off => _heroService.Selected -= off);
        // The event tells only of later selections; without this the place would be empty until
        // the player picks another hero.
        if (_inventoryFacade.GetSelectedHero() is { } hero)
            ShowHero(hero);
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void UpdateWeapon()
    {
        if (_currentHeroView is null || _currentHero is null)
            return;
        // An empty slot, or an item whose config isn't a RangeWeaponConfig, falls back to the
        // unit's default weapon. That can be null too, if the unit has none.
        var weapon = _inventoryFacade.GetSlotEquipment(_currentHero, EquipmentType.RangeWeapon)?.Config as RangeWeaponConfig ?? _currentHero.Config.Config?.DefaultWeapon;
        _currentHeroView.SetWeaponViewAsync(weapon).Forget();
    }
}
