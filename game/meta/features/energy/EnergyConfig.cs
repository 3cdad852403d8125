namespace Vortane.Meta.Features.Energy;

/// <summary>The energy that a battle costs, and how fast it is restored.</summary>
public sealed class EnergyConfig : Asset
{
    /// <summary>Energy is a currency like any other.</summary>
    [field: Authored] public string CurrencyId { get; init; } = null!;

    /// <summary>The time to restore one point.</summary>
    [field: Authored] public int RecoveryTimeSeconds { get; init; }

    /// <summary>Energy is restored up to this amount.</summary>
    [field: Authored] public int RestoreCap { get; init; }

    [field: Authored] public int EnergyForBattle { get; init; }
}
