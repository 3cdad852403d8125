/*
 * Adds the item's name, rarity label and rarity colour to the base card. UpdateLayout lets the
 * base lay itself out first, then fills these three fields from the same card data.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>A card that shows the name and rarity of an item.</summary>
public sealed class UIEquipmentMergeResultCard : UIEquipmentItemCard
{
    [Authored] private LocalText _itemName = null!;
    [Authored] private LocalText _rarityName = null!;
    [Authored] private Image _rarityImage = null!;
    [Authored] private EntityRarityColorMap _rarityColors = null!;

    protected override void UpdateLayout()
    {
        base.UpdateLayout();
        _itemName.Term = Data.Equipment.Config.Name;
        _rarityName.Term = Data.Rarity.ToTerm();
        _rarityImage.Color = _rarityColors.Get(Data.Rarity);
    }
}
