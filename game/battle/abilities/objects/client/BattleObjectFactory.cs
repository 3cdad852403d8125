/*
 * Picks the pool by asset id, takes a copy from it and gives it the pose and scale of the spawn
 * message.
 */
namespace Vortane.Core.Network.Client;

/// <summary>Takes a client's copies of the server's objects from their pools.</summary>
public abstract class BattleObjectFactory<T>(IReadOnlyPoolRepository<uint, T> poolRepository) where T : SceneComponent
{
    public T Create(uint assetId, SpawnMessage message)
    {
        var thing = poolRepository.Get(assetId).Get();
        thing.Transform.SetPose(message.Position, message.Rotation);
        // A pooled copy may still have the scale of its last use.
        thing.Transform.LocalScale = message.LocalScale;
        return thing;
    }

    public T Create(T template, SpawnMessage message) => Create(template.Get<NetObject>()!.AssetId, message);
}
