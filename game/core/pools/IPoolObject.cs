namespace Vortane.Infrastructure;

/// <summary>A scene component that lives in a pool. Here it puts itself into order for each use.</summary>
public interface IPoolObject
{
    /// <summary>It is handed out; its scene object is still inactive.</summary>
    void OnGet();

    /// <summary>It is taken back; its scene object is still active.</summary>
    void OnRelease();
}
