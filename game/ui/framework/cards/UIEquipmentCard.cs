/*
 * Adds a type badge and an optional class badge to the inventory item card, both set with the
 * item's rarity.
 */
namespace Vortane.Core.UI.Cards;

public class UIEquipmentCard<T> : UIInventoryItemCard<T> where T : IInventoryItemCardData, IEquipmentItemCardData
{
    [Authored("typeBadge")] protected UIEquipmentType Type = null!;
    [Authored] protected UIHeroClass Class = null!;

    protected override void UpdateLayout()
    {
        base.UpdateLayout();
        Type.SetData(Data.Rarity, Data.Type);
        // Items for all classes show none.
        Class.SceneObject.Active = Data.Class is not null;
        // Without a class the hidden badge keeps its last content.
        if (Data.Class is { } heroClass)
            Class.SetData(Data.Rarity, heroClass);
    }
}
