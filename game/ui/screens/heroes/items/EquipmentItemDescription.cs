using System.Globalization;

namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>
/// The part of an item's description that is the same in every window: name, rarity, the level of its slot, and the
/// changes of each rarity.
/// </summary>
internal sealed class EquipmentItemDescription(
    LocalText itemName, LocalText rarityName, Image rarityBackground, UIEquipmentItemCard card, LocalText itemLevel, LocalText itemDescription,
    EntityRarityColorMap rarityColors, TemplatePoolConfig<UIEquipmentItemRarityProperty, ReferencePoolConfig> rarityProperties)
{
    private readonly UIRows<UIEquipmentItemRarityProperty> _rarityProperties = new(rarityProperties);

    /// <param name="slot">The slot for items of this type.</param>
    /// <param name="basePropertyComparison">Marks the first property as worse or better than another item's.</param>
    public void Show(EquipmentItemModel item, EquipmentSlotModel slot, int basePropertyComparison = 0)
    {
        card.Data = EquipmentItemCardData.From(item);
        itemName.Term = item.Config.Name;
        itemDescription.Term = item.Config.Description;
        rarityName.Term = item.Rarity.ToTerm();
        rarityBackground.Color = rarityColors.Get(item.Rarity);
        itemLevel.Set("LEVEL", slot.GetUILevel().ToString(CultureInfo.InvariantCulture));
        itemLevel.Set("MAX_LEVEL", slot.Config.Upgrades.Length.ToString(CultureInfo.InvariantCulture));
        ShowProperties(item, slot.Level, basePropertyComparison);
    }

    /// <summary>The present main property first, then the addition of each rarity.</summary>
    private void ShowProperties(EquipmentItemModel item, int level, int basePropertyComparison)
    {
        _rarityProperties.Clear();
        var properties = item.Config.RarityProperties;
        for (var i = 0; i < properties.Count; i++)
        {
            var property = i == 0 ? EquipmentRarityPropertiesUtils.GetMainEquipmentRarityProperty(properties, item.Rarity) : properties[i].PersistentProperty;
            if (property.IsValid)
            {
                _rarityProperties.Add().Init(
                    property.GetLevelUnitPropertyModification(level), properties[i].Rarity, item.Rarity < properties[i].Rarity, i == 0 ? basePropertyComparison : 0, IsOutdone(i));
            }
        }

        // For each property only the highest reached rarity is used; two of them are not added up.
        bool IsOutdone(int index) => index > 0 && properties.Skip(index + 1).Any(higher =>
            higher.Rarity <= item.Rarity && higher.PersistentProperty.IsValid && higher.PersistentProperty.Property.Property == properties[index].PersistentProperty.Property.Property);
    }
}
