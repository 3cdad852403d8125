namespace Vortane.Core;

/// <summary>The glow of each rarity.</summary>
public sealed class EntityRaritySceneObjectMap : LootTemplateMap<EntityRarity>;
