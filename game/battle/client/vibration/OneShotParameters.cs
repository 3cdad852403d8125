/*
 * Holds duration and strength for VibrationType.OneShot; a Pattern ignores them.
 */
namespace Vortane.Core.Battle.Client.Vibration;

public sealed class OneShotParameters
{
    [field: Authored] public int DurationMs { get; init; }

    [field: Authored] public byte Intensity { get; init; }
}
