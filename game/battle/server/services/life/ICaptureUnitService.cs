namespace Vortane.Core.Services;

/// <summary>Both operations are the server's.</summary>
public interface ICaptureUnitService
{
    void Capture(ICaptured captured);
    void Release(ICaptured released);
}
