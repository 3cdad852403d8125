namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>A reward as content names it.</summary>
public sealed class RewardConfig : IRewardableCount, INormalised
{
    /// <summary>A <see cref="RewardableEntityConfig"/> or a <see cref="CurrencyPackConfig"/>.</summary>
    [field: Authored] public Asset? Item { get; init; }

    [field: Authored] public int Count { get; init; }

    /// <summary>Only for equipment, which is granted in exactly this rarity.</summary>
    [field: Authored] public EntityRarity Rarity { get; init; }

    /// <summary>Only for packs: the amount for each reached mission, instead of the count.</summary>
    [field: Authored] public float CountMultiplier { get; init; }

    public string Id => (Item as IRewardable)?.Id ?? "";

    public EntityKind Kind => (Item as IRewardable)?.Kind ?? EntityKind.Currency;

    public bool UseCountMultiplier => IsMultiplierUsed;

    public bool IsRarityUsed => Item is EquipmentItemConfig;

    public bool IsMultiplierUsed => Item is CurrencyPackConfig;

    void INormalised.Normalise(string address)
    {
        if (Item is not null and not IRewardable)
            throw new InvalidOperationException($"can't grant {Item}. Name a currency, a pack of one, equipment, a hero or something random.");
        if (Item is EquipmentItemConfig equipment && new RewardableEquipment { Equipment = equipment, Rarity = Rarity } is { IsValid: false } wrong)
            throw new InvalidOperationException(wrong.InvalidRarityMessage);
    }
}
