namespace Vortane.Meta.Features.Shop;

/// <summary>A box out of which one thing is drawn.</summary>
public sealed class CaseOfferConfig : OfferConfig
{
    [field: Authored("caseType")] public CaseType Type { get; init; }

    [field: Authored] public Price Price { get; init; } = null!;

    /// <summary>Taken in place of the other one by who has the keys.</summary>
    [field: Authored] public Price KeysPrice { get; init; } = null!;

    /// <summary>So many in a row for who has keys for all of them.</summary>
    [field: Authored] public int MultiDrawsWithKeysCount { get; init; } = 10;

    /// <summary>Gives one thing a draw.</summary>
    [field: Authored] public RewardSourceConfig Reward { get; init; } = null!;

    [field: Authored] public bool EnableFreeDraw { get; init; }

    [field: Authored] public TimeSpan FreeDrawCooldown { get; init; }

    [field: Authored] public bool EnableRarityGuarantee { get; init; }

    [field: Authored] public RarityGuaranteeConfig RarityGuarantee { get; init; } = new();

    /// <summary>Every so many draws come out of a better source.</summary>
    public sealed class RarityGuaranteeConfig
    {
        /// <summary>What the player is told.</summary>
        [field: Authored] public EntityRarity Rarity { get; init; } = EntityRarity.Common;

        [field: Authored] public int Attempts { get; init; } = 1;

        [field: Authored] public RewardSourceConfig? Reward { get; init; }
    }
}
