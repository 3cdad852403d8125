namespace Vortane.Core.UI;

public sealed class UIHeroClass : SceneComponent
{
    [Authored] private Image _background = null!;
    [Authored] private Image _icon = null!;
    [Authored] private EntityRaritySpriteMap _backgroundMap = null!;
    [Authored] private HeroClassSpriteMap _iconMap = null!;

    public void SetData(EntityRarity rarity, HeroClass heroClass)
    {
        _background.Sprite = _backgroundMap.Get(rarity);
        _icon.Sprite = _iconMap.Get(heroClass);
    }
}
