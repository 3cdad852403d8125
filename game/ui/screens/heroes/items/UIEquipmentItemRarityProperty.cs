namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>What an item changes from one rarity on.</summary>
public sealed class UIEquipmentItemRarityProperty : SceneComponent, IPoolObject
{
    [Authored] private Image _lockImage = null!;
    [Authored] private Image _unlockImage = null!;
    [Authored] private Text _title = null!;
    [Authored] private Image _comparisonLessArrow = null!;
    [Authored] private Image _comparisonMoreArrow = null!;
    [Authored] private EntityRaritySpriteMap _rarityLockSprites = null!;
    [Authored] private EntityRaritySpriteMap _rarityUnlockSprites = null!;
    [Authored] private Color _lockTitleColor;
    [Authored] private Color _unlockTitleColor;
    [Authored] private Color _comparisonLessTitleColor;
    [Authored] private Color _comparisonMoreTitleColor;
    [Authored] private TextStyle? _defaultTitleFontMaterial;
    [Authored] private TextStyle? _outlineTitleFontMaterial;

    /// <param name="locked">Whether the item has not reached this rarity yet.</param>
    /// <param name="comparison">Below 0 it is worse than another item's, above 0 better.</param>
    /// <param name="isOutdone">
    /// Whether a higher rarity gives more of the same property. Then this one is as pale as a locked one.
    /// </param>
    public void Init(UnitPropertyModification propertyModification, EntityRarity rarity, bool locked, int comparison, bool isOutdone = false)
    {
        _title.Content = propertyModification.ToText();
        _title.Color = GetTitleColor(locked || isOutdone, comparison);
        _title.Style = comparison == 0 ? _defaultTitleFontMaterial : _outlineTitleFontMaterial;
        _comparisonLessArrow.SceneObject.Active = comparison < 0;
        _comparisonMoreArrow.SceneObject.Active = comparison > 0;
        _lockImage.SceneObject.Active = locked;
        _unlockImage.SceneObject.Active = !locked;
        _lockImage.Sprite = _rarityLockSprites.Get(rarity);
        _unlockImage.Sprite = _rarityUnlockSprites.Get(rarity);
    }

    public Color GetTitleColor(bool locked, int comparison) =>
        locked ? _lockTitleColor
        : comparison < 0 ? _comparisonLessTitleColor
        : comparison > 0 ? _comparisonMoreTitleColor
        : _unlockTitleColor;

    void IPoolObject.OnGet()
    {
    }

    void IPoolObject.OnRelease()
    {
    }
}
