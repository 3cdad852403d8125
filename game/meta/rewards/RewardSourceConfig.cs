namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>What is in a case, or what a beaten robot drops.</summary>
public sealed class RewardSourceConfig : Asset
{
    [Authored] private RandomEntityQuantity _randomEntity = new();

    public EntityQuantity<RandomEntityConfig?> RandomEntity => new(_randomEntity.Entity, _randomEntity.Quantity);

    [field: Authored] public EntityQuantity<CurrencyConfig>[] Currencies { get; init; } = [];

    /// <summary>From each of them one item is drawn.</summary>
    [field: Authored] public RewardSourceEquipmentRoster[] EquipmentRosters { get; init; } = [];
}
