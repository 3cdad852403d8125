namespace Vortane.Infrastructure;

/// <summary>Hands objects out and takes them back, so that they need not be made anew each time.</summary>
public interface IPool<T> : IDisposable
{
    T Get();

    void Release(T poolObject);
}
