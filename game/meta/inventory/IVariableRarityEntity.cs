namespace Vortane.Meta.Features.Inventory.Common.Model;

/// <summary>Something that exists in several rarities.</summary>
public interface IVariableRarityEntity
{
    EntityRarity Rarity { get; }
    EntityRarity MaxRarity { get; }
}
