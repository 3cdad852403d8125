/*
 * Colours by gacha rarity; rarities that content leaves out become white.
 */
namespace Vortane.Core.UI;

public sealed class GachaRarityColorMap : EnumMap<GachaRarity, Color>
{
    protected override Color Missing => Color.White;
}
