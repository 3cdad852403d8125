namespace Vortane.Core.Battle.Client.Vibration;

/// <summary>For all abilities, not only for ultimates.</summary>
public sealed class UltimateAppliedVibration
{
    [field: Authored] public ImpactConfig Impact { get; init; } = null!;

    [field: Authored] public VibrationParameters Parameters { get; init; } = new();
}
