namespace Vortane.Core;

/// <summary>A capsule as clients use it.</summary>
public interface IClientEnergyCapsule : INetworkIdentifiable, IDestroyable, IPoolObject, ISceneObject, IAutoReleased
{
    event Action<IClientEnergyCapsule>? Collected;

    IReadOnlyEnergyCapsuleState State { get; }
}
