namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>An amount of a currency that grows with the number of reached missions.</summary>
public sealed class CurrencyPackConfig : Asset, IRewardable
{
    [field: Authored] public string Id { get; init; } = null!;

    [field: Authored] public CurrencyConfig Currency { get; init; } = null!;

    string IRewardable.Id => Currency.Id;

    public EntityKind Kind => Currency.Kind;

    public EntityRarity Rarity => Currency.Rarity;
}
