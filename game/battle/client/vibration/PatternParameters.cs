/*
 * Holds the intervals that the vibrator plays for VibrationType.Pattern; empty unless authored.
 */
namespace Vortane.Core.Battle.Client.Vibration;

public sealed class PatternParameters : IVibrationPattern
{
    [field: Authored] public IReadOnlyList<VibrationInterval> Intervals { get; init; } = [];
}
