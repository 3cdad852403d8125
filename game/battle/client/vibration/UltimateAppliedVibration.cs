namespace Vortane.Core.Battle.Client.Vibration;

/// <summary>The vibration when the hero casts an ability, not only an ultimate.</summary>
public sealed class UltimateAppliedVibration
{
    [field: Authored] public ImpactConfig Impact { get; init; } = null!;

    [field: Authored] public VibrationParameters Parameters { get; init; } = new();
}
