namespace Corestone.Runtime;

/// <summary>
/// An object that reports when it has been destroyed. What <see cref="Destroy"/> does is up to the class: pooled
/// objects return to their pool.
/// </summary>
public interface IDestroyable
{
    event Action<IDestroyable>? Destroyed;

    void Destroy();
}
