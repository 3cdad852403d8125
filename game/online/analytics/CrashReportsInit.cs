namespace Vortane.Infrastructure.Services.Analytics.Telemetry;

/// <summary>Allows a scene to refer to the app analytics service. It does nothing itself.</summary>
public sealed class CrashReportsInit : SceneComponent
{
    public ITelemetry? TelemetryInstance { get; set; }
}
