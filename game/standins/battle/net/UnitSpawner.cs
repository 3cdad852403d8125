/*
 * Teaches the client's network to copy the template through the container and to destroy such
 * copies. The world is remembered at construction, so Dispose unregisters from the same one.
 */
namespace Vortane.Core;

/// <summary>Makes the client's copies of units.</summary>
public sealed class UnitSpawner : IDisposable
{
    private readonly World _world = World.Current;
    private readonly UnitNetwork _template;

    public UnitSpawner(UnitNetwork template, Container container)
    {
        _template = template;
        _world.Network.Client.Register(template.NetObject, _ => container.Copy(template).SceneObject, unit => unit.Destroy());
    }

    public void Dispose() => _world.Network.Client.Unregister(_template.NetObject);
}
