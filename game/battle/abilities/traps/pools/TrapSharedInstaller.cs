namespace Vortane.Core.Network.Shared;

/// <summary>Binds the traps of a battle: their templates, and a pool for each.</summary>
public sealed class TrapSharedInstaller : CustomScriptableInstaller
{
    [Authored] private TemplatePoolConfig<TrapTemplateRoster, PathPoolConfig> _pool = null!;

    public override void InstallBindings()
    {
        Container.Bind<ITrapTemplateRoster>().ToInstance(_pool.TemplateSource);
        Container.Bind<TrapPoolRepository>().ToInterfaces().WithArgs(_pool.PoolConfig).Single();
    }
}
