/*
 * Binds the template under its class and both side interfaces, and one pool instance from which
 * capsules are taken.
 */
namespace Vortane.Core.Network.Shared;

/// <summary>Binds the capsules of a battle: their template and their one pool.</summary>
public sealed class EnergyCapsuleSharedInstaller : CustomScriptableInstaller
{
    [Authored] private TemplatePoolConfig<EnergyCapsule, PathPoolConfig> _pool = null!;

    public override void InstallBindings()
    {
        var template = _pool.TemplateSource;
        // Resolving one of these types gives the template, not a capsule in play.
        Container.Bind<EnergyCapsule>().ToSelf().And<IClientEnergyCapsule>().And<IServerEnergyCapsule>().ToInstance(template);
        Container.Bind<EnergyCapsulePool>().ToBoth().ToInstance(new(new TemplateInstanceProvider<EnergyCapsule>(template), _pool.PoolConfig));
    }
}
