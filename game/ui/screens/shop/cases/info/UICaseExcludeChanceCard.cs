/*
 * Heads one rarity in the case info window. The rarity of its data gives both the background
 * colour and the name, and the chance is passed as ready text, so 0.125 appears as 12.50%.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>A rarity, and how likely it is.</summary>
public sealed class UICaseExcludeChanceCard : UICard<CaseExcludeChanceCardData>
{
    [Authored] private Image _rarityBackgroundImage = null!;
    [Authored] private LocalText _rarityLocalize = null!;
    [Authored] private LocalText _chanceParamsManager = null!;
    [Authored] private EntityRarityColorMap _rarityGuaranteeColorMap = null!;

    protected override void UpdateLayout()
    {
        _rarityBackgroundImage.Color = _rarityGuaranteeColorMap.Get(Data.rarity);
        _rarityLocalize.Term = Data.rarity.ToTerm();
        _chanceParamsManager.Set("CHANCE", Data.chance.ToChance());
    }
}
