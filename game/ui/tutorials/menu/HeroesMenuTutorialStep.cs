namespace Vortane.Core;

/// <summary>
/// The common part of the lessons about heroes and their equipment: the hero they are about, and the way through the
/// heroes screen.
/// </summary>
public abstract class HeroesMenuTutorialStep : MetaTutorialStep
{
    protected InventoryFacade Inventory { get; private set; } = null!;

    protected HeroItemModel Hero => Inventory.GetSelectedHero() ?? throw new InvalidOperationException("The player has no hero.");

    protected int WeaponLevel => Inventory.GetSlot(EquipmentType.RangeWeapon).Level;

    private bool IsItemWindowOpen => HeroesScreen is { EquipmentItemInfoModal.SceneObject.ActiveInScene: true };

    [Inject]
    public void ComponentConstructor(InventoryFacade inventoryFacade) => Inventory = inventoryFacade;

    protected MetaTutorialTip HeroesButtonTip(string text) => new(() => MainScreen?.HeroesButton, TipPlace.Right, () => HeroesScreen is not null) { Text = text };

    protected MetaTutorialTip EquipmentTabTip() => new(() => HeroesScreen?.EquipmentTabToggle, TipPlace.Right, () => HeroesScreen is { EquipmentTabToggle.IsActive: true });

    /// <summary>Scrolls a card of the list into view and keeps it there.</summary>
    protected MetaTutorialTip CardTip(Func<UIHeroesMenuScreen, UIEquipmentItemCard?> findCard, string text)
    {
        ScrollView? scroll = null;
        return new(FindCard, TipPlace.Below, () => IsItemWindowOpen)
        {
            Text = text,
            Prepare = async token =>
            {
                if (FindCard() is not { } card)
                    return;
                scroll = HeroesScreen!.EquipmentScroll;
                ScrollRectUtils.ScrollTo(scroll, (UiRect)card.Transform, 0.5f);
                // The list has to be laid out at its new position before it is disabled.
                await Wait.EndOfFrame(token);
                await Wait.EndOfFrame(token);
                scroll.Disable();
            },
            Finish = () => scroll.OrNull()?.Enable(),
        };

        UIEquipmentItemCard? FindCard() => HeroesScreen is { } screen ? findCard(screen) : null;
    }

    protected MetaTutorialTip EquipTip(EquipmentItemModel item, string text) =>
        new(() => HeroesScreen?.EquipmentItemInfoModal.EquipButton, TipPlace.Above, () => Inventory.GetSlot(item.Config.Type).EquipmentId == item.Id) { Text = text };

    protected MetaTutorialTip WeaponSlotTip(string text) =>
        new(() => HeroesScreen?.EquipmentSlots.Get(EquipmentType.RangeWeapon), TipPlace.Left, () => IsItemWindowOpen) { Text = text };

    protected MetaTutorialTip WeaponUpgradeTip() => new(() => HeroesScreen?.EquipmentItemInfoModal.UpgradeButton, TipPlace.Above, () => WeaponLevel > 0);

    protected MetaTutorialTip HeroUpgradeTip(string text) => new(() => HeroesScreen?.HeroPanel.UpgradeButton, TipPlace.Above, () => Hero.Level > 0) { Text = text };
}
