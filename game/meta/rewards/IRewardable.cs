namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>Something that can be granted.</summary>
public interface IRewardable
{
    string Id { get; }
    EntityKind Kind { get; }
    EntityRarity Rarity { get; }
}
