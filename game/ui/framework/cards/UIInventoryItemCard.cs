/*
 * Shows an item's icon on a background chosen by rarity; derived cards run this layout first, then
 * fill their badges.
 */
namespace Vortane.Core.UI.Cards;

public class UIInventoryItemCard<T> : UICard<T> where T : IInventoryItemCardData
{
    [Authored] protected Image Background = null!;
    [Authored] protected Image Icon = null!;
    [Authored] protected EntityRaritySpriteMap RarityBackgrounds = null!;

    protected override void UpdateLayout()
    {
        Icon.Sprite = Data.Icon;
        // A rarity without a sprite leaves the previous background in place.
        if (RarityBackgrounds.TryGetValue(Data.Rarity, out var background) && background is not null)
            Background.Sprite = background;
    }
}
