/*
 * Adds the hero's class badge, set with the item's rarity, to the icon and background.
 */
namespace Vortane.Core.UI.Cards;

public class UIHeroCard<T> : UIInventoryItemCard<T> where T : IInventoryItemCardData, IHeroItemCardData
{
    [Authored] private UIHeroClass _class = null!;

    protected override void UpdateLayout()
    {
        base.UpdateLayout();
        _class.SetData(Data.Rarity, Data.Class);
    }
}
