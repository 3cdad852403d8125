namespace Vortane.Core;

/// <summary>A capsule as the server uses it.</summary>
public interface IServerEnergyCapsule : INetworkIdentifiable, IDestroyable, IPoolObject, ISceneObject, IAutoReleased
{
    /// <summary>Its energy is given; it can still be seen for a while.</summary>
    event Action<IServerEnergyCapsule>? Collected;

    IEditableEnergyCapsuleState State { get; }
}
