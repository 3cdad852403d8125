namespace Vortane.Infrastructure;

/// <summary>A scene component that lives in a pool. These methods prepare it for each use.</summary>
public interface IPoolObject
{
    /// <summary>Called when it is handed out; its scene object is still inactive.</summary>
    void OnGet();

    /// <summary>Called when it is taken back; its scene object is still active.</summary>
    void OnRelease();
}
