/*
 * Fills a panel with one merged item and lets it grow into view. Show activates the object, fills
 * its fields and restarts the scale animation. The old and new values come from comparing the
 * item's rarity with the one just below it, at the level of its equipment slot. Init has to be
 * called first, because that level is read from the inventory.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>Presents the one item that a merge has made.</summary>
public sealed class UIEquipmentMergeSingleResultPanel : SceneComponent
{
    private const float GrowSeconds = 0.7f;

    [Authored] private UIGenericCard _card = null!;
    [Authored] private LocalText _itemName = null!;
    [Authored] private Image _rarityImage = null!;
    [Authored] private LocalText _rarityName = null!;
    [Authored] private UiRect _mainPropertyLayout = null!;
    [Authored] private Text _mainPropertyName = null!;
    [Authored] private Text _mainPropertyOldValue = null!;
    [Authored] private Text _mainPropertyNewValue = null!;
    [Authored] private Text _persistentPropertyName = null!;
    [Authored] private EntityRarityColorMap _rarityColors = null!;

    private InventoryFacade _inventoryFacade = null!;
    /// <summary>
    /// Kept so that a second Show can stop a running animation; otherwise two tweens would write
    /// the same scale.
    /// </summary>
    private Tween? _tween;

    public void Init(InventoryFacade inventoryFacade) => _inventoryFacade = inventoryFacade;

    /// <param name="cardData">Of the item as it is now.</param>
    public void Show(RewardCardData cardData)
    {
        SceneObject.Active = true;
        UpdateMergeResultProperties(cardData);
        _tween?.Kill();
        Transform.LocalScale = Vector3.Zero;
        _tween = Transform.ScaleTo(1, GrowSeconds).Eased(Ease.OutBack);
    }

    public void UpdateMergeResultProperties(RewardCardData cardData)
    {
        // Throws if the entity is not an equipment config or the rarity is null.
        var (config, rarity) = ((EquipmentItemConfig)cardData.Entity, cardData.Rarity!.Value);
        _rarityImage.Color = _rarityColors.Get(rarity);
        _rarityName.Term = rarity.ToTerm();
        _itemName.Term = config.Name;
        _card.SetData(cardData);

        // The card holds only the new rarity, so the old one is taken as one step lower: an item
        // of rarity value 2 is compared with value 1.
        var change = EquipmentMergeChange.Of(config, rarity - 1, rarity, _inventoryFacade.GetSlot(config.Type).Level);
        _mainPropertyLayout.SceneObject.Active = change.HasMainProperty;
        _mainPropertyName.Content = change.NewMainProperty.Property.ToTerm().ToString();
        _mainPropertyOldValue.Content = change.OldMainProperty.ToChangingStringValue();
        _mainPropertyNewValue.Content = change.NewMainProperty.ToChangingStringValue();
        _persistentPropertyName.SceneObject.Active = change.PersistentProperty is not null;
        _persistentPropertyName.Content = change.PersistentProperty?.ToText() ?? "";
    }
}
