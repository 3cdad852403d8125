namespace Vortane.Core.Battle.Client.Vibration;

public sealed class IncomingDamageVibration
{
    [field: Authored] public DamageType Type { get; init; }

    /// <summary>Below this damage there is no vibration.</summary>
    [field: Authored] public float MinDamageTreshold { get; init; }

    [field: Authored] public VibrationParameters Parameters { get; init; } = new();
}
