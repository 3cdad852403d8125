/*
 * Sprites by gacha rarity; rarities that content leaves out hold null.
 */
namespace Vortane.Core.UI;

public sealed class GachaRaritySpriteMap : EnumMap<GachaRarity, Sprite?>;
