/*
 * Instantiates a shield on the server and initialises it with its host before handing it out,
 * unspawned.
 */
namespace Vortane.Core.Network.Server;

public sealed class ShieldFactory(ITemplateFactory templateFactory)
{
    public IShield Create(IShield template, UnitNetwork host, Vector3 position)
    {
        var shield = templateFactory.Instantiate<Shield>(template.SceneObject!, position, Quaternion.Identity);
        shield.ServerInit(host);
        return shield;
    }
}
