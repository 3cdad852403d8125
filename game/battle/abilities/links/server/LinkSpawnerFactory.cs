namespace Vortane.Core.Battle.Server.Impact;

/// <summary>
/// Puts copies of one spawner on other units. A copy that is no longer needed stays on its unit for the next link: a
/// unit at the edge of the radius is linked again and again.
/// </summary>
public sealed class LinkSpawnerFactory(LinkSpawner template, ITemplateFactory templateFactory) : IDisposable
{
    private readonly Stack<LinkSpawner> _idle = [];

    public LinkSpawner CreateSpawner(UnitNetwork target, LinkSpawnerConfig config)
    {
        var spawner = TakeIdle(target) ?? templateFactory.Instantiate(template, target.Transform);
        spawner.Config = config;
        return spawner;
    }

    /// <summary>Takes back a spawner that has finished.</summary>
    public void PutAway(LinkSpawner spawner)
    {
        if (!spawner.Exists())
            return;
        spawner.ForgetHost();
        spawner.SceneObject.Active = false;
        _idle.Push(spawner);
    }

    public void Dispose()
    {
        while (_idle.TryPop(out var spawner))
        {
            if (spawner.Exists())
                spawner.SceneObject.Destroy();
        }
    }

    private LinkSpawner? TakeIdle(UnitNetwork target)
    {
        while (_idle.TryPop(out var spawner))
        {
            // It may have been destroyed with its unit.
            if (!spawner.Exists())
                continue;
            spawner.Transform.SetParent(target.Transform, keepWorld: false);
            spawner.SceneObject.Active = true;
            return spawner;
        }

        return null;
    }
}
