namespace Vortane.Core;

/// <summary>A capsule as the server uses it.</summary>
public interface IServerEnergyCapsule : INetworkIdentifiable, ISceneObject
{
    IEditableEnergyCapsuleState State { get; }
}
