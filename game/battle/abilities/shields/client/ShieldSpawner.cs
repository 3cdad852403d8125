/*
 * Connects shield messages from the server to local scene objects. The constructor registers a
 * spawn and an unspawn callback for each template, and Dispose takes the same registrations back.
 */
namespace Vortane.Core.Network.Client;

/// <summary>Makes a client's copies of shields. There are few of them, so they are not pooled.</summary>
public sealed class ShieldSpawner : ISpawner
{
    private readonly IReadOnlyList<Shield> _templates;
    private readonly ITemplateFactory _factory;
    private readonly NetClient _client = World.Current.Network.Client;

    public ShieldSpawner(IReadOnlyList<Shield> templates, ITemplateFactory factory)
    {
        (_templates, _factory) = (templates, factory);
        foreach (var template in _templates)
            _client.Register(template.Identity, Spawn, Unspawn);
    }

    public void Dispose()
    {
        foreach (var template in _templates)
            _client.Unregister(template.Identity);
    }

    /// <summary>
    /// The asset identifier picks the template. First throws if none matches, so the list must hold
    /// the template of each shield that is registered.
    /// </summary>
    private SceneObject Spawn(SpawnMessage message) =>
        _factory.Instantiate(_templates.First(template => template.Identity.AssetId == message.AssetId).SceneObject);

    private static void Unspawn(SceneObject sceneObject) => sceneObject.Destroy();
}
