namespace Vortane.Infrastructure;

/// <summary>Hands out objects and takes them back, so that they need not be created each time.</summary>
public interface IPool<T> : IDisposable
{
    T Get();

    void Release(T poolObject);
}
