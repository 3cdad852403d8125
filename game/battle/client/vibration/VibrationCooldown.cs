namespace Vortane.Core.Battle.Client.Vibration;

/// <summary>How long a vibration blocks others of its own kind, or all of them.</summary>
public sealed class VibrationCooldown
{
    /// <summary>0 or less for none.</summary>
    [field: Authored] public int DurationMs { get; init; }

    [field: Authored] public bool IsGlobal { get; init; }
}
