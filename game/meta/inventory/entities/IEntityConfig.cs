namespace Vortane.Meta.Features.Common.Config;

/// <summary>Whatever a player can own or be given.</summary>
public interface IEntityConfig : IConfig
{
    Term Name { get; }
    Term Description { get; }
    EntityRarity Rarity { get; }
    EntityViewProvider Views { get; }
}
