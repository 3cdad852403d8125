namespace Vortane.Infrastructure;

/// <summary>A vibration that has started.</summary>
public interface IVibration
{
    void Stop();
}
