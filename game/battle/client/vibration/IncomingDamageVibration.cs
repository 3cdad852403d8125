namespace Vortane.Core.Battle.Client.Vibration;

public sealed class IncomingDamageVibration
{
    [field: Authored] public DamageType Type { get; init; }

    /// <summary>Less damage than this is not felt.</summary>
    [field: Authored] public float MinDamageTreshold { get; init; }

    [field: Authored] public VibrationParameters Parameters { get; init; } = new();
}
