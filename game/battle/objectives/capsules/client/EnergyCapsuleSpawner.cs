/*
 * Registers the methods that make and remove capsules with the network client, under the
 * template's identity, from construction until Dispose. Spawn takes a capsule through the factory,
 * and Unspawn gives it back through Destroy.
 */
namespace Vortane.Core.Network.Client;

/// <summary>Makes a client's copies of capsules.</summary>
public sealed class EnergyCapsuleSpawner : ISpawner
{
    private readonly IClientEnergyCapsule _template;
    private readonly EnergyCapsuleFactory _factory;
    private readonly NetClient _client = World.Current.Network.Client;
    private bool _isDisposed;

    public EnergyCapsuleSpawner(IClientEnergyCapsule template, EnergyCapsuleFactory factory)
    {
        (_template, _factory) = (template, factory);
        _client.Register(_template.Identity!, Spawn, Unspawn);
    }

    public void Dispose()
    {
        // A repeated call must not remove a registration made since for the same template.
        if (_isDisposed)
            return;
        _isDisposed = true;
        _client.Unregister(_template.Identity!);
    }

    private SceneObject Spawn(SpawnMessage message) => _factory.Create(message).SceneObject!;

    private static void Unspawn(SceneObject sceneObject) => sceneObject.Get<IClientEnergyCapsule>()!.Destroy();
}
