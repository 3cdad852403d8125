/*
 * Switches the captured flag in a unit's state and logs the change; both methods do nothing when
 * CheckServer fails.
 */
namespace Vortane.Core.Services;

/// <inheritdoc cref="ICaptureUnitService"/>
public sealed class CaptureUnitService : NetComponent, ICaptureUnitService
{
    private ILogger<CaptureUnitService>? _logger;

    private ILogger Logger => _logger ??= LoggerFactory.CreateLogger<CaptureUnitService>();

    public void Capture(ICaptured captured)
    {
        if (!CheckServer())
            return;
        // The state counts these writes, so each capture needs its own release: after two
        // captures, one release leaves the unit captured.
        captured.State.IsCaptured = true;
        Logger.LogInfo($"Unit {captured.Identity?.NetId} was captured");
    }

    public void Release(ICaptured released)
    {
        if (!CheckServer())
            return;
        released.State.IsCaptured = false;
        Logger.LogInfo($"Unit {released.Identity?.NetId} was released");
    }
}
