namespace Corestone.Runtime;

/// <summary>What says when it has been destroyed. What <see cref="Destroy"/> means is its own affair: pooled objects go back to their pool.</summary>
public interface IDestroyable
{
    event Action<IDestroyable>? Destroyed;

    void Destroy();
}
