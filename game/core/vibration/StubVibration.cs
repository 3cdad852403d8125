namespace Vortane.Infrastructure;

/// <summary>A vibration that can't be stopped, or none at all.</summary>
public sealed class StubVibration : IVibration
{
    public void Stop()
    {
    }
}
