namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>Stands for an amount of a currency that grows with the missions reached.</summary>
public sealed class CurrencyPackConfig : Asset, IRewardable
{
    [field: Authored] public string Id { get; init; } = null!;

    [field: Authored] public CurrencyConfig Currency { get; init; } = null!;

    string IRewardable.Id => Currency.Id;

    public EntityKind Kind => Currency.Kind;

    public EntityRarity Rarity => Currency.Rarity;
}
