/*
 * Wraps the vibration for button clicks, without any condition to match.
 */
namespace Vortane.Core.Battle.Client.Vibration;

public sealed class ButtonClickVibration
{
    [field: Authored] public VibrationParameters Parameters { get; init; } = new();
}
