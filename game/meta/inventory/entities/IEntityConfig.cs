namespace Vortane.Meta.Features.Common.Config;

/// <summary>Anything that a player can own or receive.</summary>
public interface IEntityConfig : IConfig
{
    Term Name { get; }
    Term Description { get; }
    EntityRarity Rarity { get; }
    EntityViewProvider Views { get; }
}
