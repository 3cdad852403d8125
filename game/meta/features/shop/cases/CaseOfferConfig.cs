namespace Vortane.Meta.Features.Shop;

/// <summary>A case from which rewards are drawn.</summary>
public sealed class CaseOfferConfig : OfferConfig
{
    [field: Authored("caseType")] public CaseType Type { get; init; }

    [field: Authored] public Price Price { get; init; } = null!;

    /// <summary>Used instead of the other price when the player has the keys.</summary>
    [field: Authored] public Price KeysPrice { get; init; } = null!;

    /// <summary>The number of draws in a row when the player has keys for all of them.</summary>
    [field: Authored] public int MultiDrawsWithKeysCount { get; init; } = 10;

    /// <summary>Gives one reward for each draw.</summary>
    [field: Authored] public RewardSourceConfig Reward { get; init; } = null!;

    [field: Authored] public bool EnableFreeDraw { get; init; }

    [field: Authored] public TimeSpan FreeDrawCooldown { get; init; }

    [field: Authored] public bool EnableRarityGuarantee { get; init; }

    [field: Authored] public RarityGuaranteeConfig RarityGuarantee { get; init; } = new();

    /// <summary>Some draws use a better source of rewards, at regular intervals.</summary>
    public sealed class RarityGuaranteeConfig
    {
        /// <summary>The rarity that the shop shows to the player.</summary>
        [field: Authored] public EntityRarity Rarity { get; init; } = EntityRarity.Common;

        [field: Authored] public int Attempts { get; init; } = 1;

        [field: Authored] public RewardSourceConfig? Reward { get; init; }
    }
}
