namespace Vortane.Infrastructure;

/// <summary>A vibration that can't be stopped, if it ever was one.</summary>
public sealed class StubVibration : IVibration
{
    public void Stop()
    {
    }
}
