namespace Vortane.Infrastructure;

/// <summary>A vibration that has begun.</summary>
public interface IVibration
{
    void Stop();
}
