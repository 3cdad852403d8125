namespace Vortane.Core.UI;

/// <summary>What lies behind a thing of a rarity.</summary>
public sealed class EntityRaritySpriteMap : EnumMap<EntityRarity, Sprite?>;
