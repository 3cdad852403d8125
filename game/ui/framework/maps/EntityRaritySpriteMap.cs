namespace Vortane.Core.UI;

/// <summary>The background of an item, by its rarity.</summary>
public sealed class EntityRaritySpriteMap : EnumMap<EntityRarity, Sprite?>;
