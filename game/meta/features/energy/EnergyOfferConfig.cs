namespace Vortane.Meta.Features.Energy;

/// <summary>The offer for players with too little energy for a battle.</summary>
public sealed class EnergyOfferConfig : Asset
{
    /// <summary>Names the advertisement.</summary>
    [field: Authored] public string Placement { get; init; } = null!;

    [field: Authored] public int EnergyRestoreForAd { get; init; }

    [field: Authored] public int EnergyRestoreForPurchase { get; init; }

    [field: Authored] public Price CurrencyPrice { get; init; } = null!;
}
