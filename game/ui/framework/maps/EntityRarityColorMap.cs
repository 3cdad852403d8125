/*
 * Colours by item rarity; rarities that content leaves out become white.
 */
namespace Vortane.Core.UI;

public sealed class EntityRarityColorMap : EnumMap<EntityRarity, Color>
{
    protected override Color Missing => Color.White;
}
