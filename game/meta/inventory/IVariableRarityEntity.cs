namespace Vortane.Meta.Features.Inventory.Common.Model;

/// <summary>Something that is to be had in several rarities.</summary>
public interface IVariableRarityEntity
{
    EntityRarity Rarity { get; }
    EntityRarity MaxRarity { get; }
}
