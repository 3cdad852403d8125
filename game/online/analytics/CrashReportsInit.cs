namespace Vortane.Infrastructure.Services.Analytics.Telemetry;

/// <summary>A scene may hold the app analytics service with it. It does nothing by itself.</summary>
public sealed class CrashReportsInit : SceneComponent
{
    public ITelemetry? TelemetryInstance { get; set; }
}
