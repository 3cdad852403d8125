namespace Vortane.Core.Network.Shared;

/// <summary>Binds the totems of a battle: their templates, and a pool for each.</summary>
public sealed class TotemSharedInstaller : CustomScriptableInstaller
{
    [Authored] private TemplatePoolConfig<TotemTemplateRoster, PathPoolConfig> _pool = null!;

    public override void InstallBindings()
    {
        Container.Bind<ITotemTemplateRoster>().ToInstance(_pool.TemplateSource);
        Container.Bind<TotemPoolRepository>().ToInterfaces().WithArgs(_pool.PoolConfig).Single();
    }
}
