namespace Vortane.Core.Services;

/// <summary>Only for the server.</summary>
public interface ICaptureUnitService
{
    void Capture(ICaptured captured);
    void Release(ICaptured released);
}
