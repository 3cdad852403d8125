namespace Vortane.Core.UI;

/// <summary>Shows the slot that an item belongs in.</summary>
public sealed class UIEquipmentType : SceneComponent
{
    [Authored] private Image _background = null!;
    [Authored] private Image _icon = null!;
    [Authored] private EntityRaritySpriteMap _backgroundMap = null!;
    [Authored] private EquipmentTypeSpriteMap _iconMap = null!;

    public void SetData(EntityRarity rarity, EquipmentType type)
    {
        _background.Sprite = _backgroundMap.Get(rarity);
        _icon.Sprite = _iconMap.Get(type);
    }
}
