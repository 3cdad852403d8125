namespace Vortane.Core.Battle.Server.Impact;

/// <summary>Puts copies of one spawner on other units.</summary>
public sealed class LinkSpawnerFactory(LinkSpawner template, ITemplateFactory templateFactory)
{
    public LinkSpawner CreateSpawner(UnitNetwork target, LinkSpawnerConfig config)
    {
        var spawner = templateFactory.Instantiate(template, target.Transform);
        spawner.Config = config;
        return spawner;
    }
}
