namespace Vortane.Core;

/// <summary>A capsule as the server uses it.</summary>
public interface IServerEnergyCapsule : INetworkIdentifiable, IDestroyable, IPoolObject, ISceneObject, IAutoReleased
{
    /// <summary>Its energy has been given to the players; it stays visible for a while.</summary>
    event Action<IServerEnergyCapsule>? Collected;

    IEditableEnergyCapsuleState State { get; }
}
