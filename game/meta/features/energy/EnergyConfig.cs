namespace Vortane.Meta.Features.Energy;

/// <summary>What a battle costs and how fast it comes back.</summary>
public sealed class EnergyConfig : Asset
{
    /// <summary>Energy is a currency like any other.</summary>
    [field: Authored] public string CurrencyId { get; init; } = null!;

    /// <summary>For one point.</summary>
    [field: Authored] public int RecoveryTimeSeconds { get; init; }

    /// <summary>Up to here it comes back by itself.</summary>
    [field: Authored] public int RestoreCap { get; init; }

    [field: Authored] public int EnergyForBattle { get; init; }
}
