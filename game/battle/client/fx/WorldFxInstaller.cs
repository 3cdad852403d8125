/*
 * Binds the roster of world effects and the roster that joins it with the interface effects.
 * CreateRoster gives each system its own pool, built from one authored config, while the container
 * creates the two transformers so that their constructor arguments are injected. FxRoster also
 * needs an IUiVfxRoster, which UiFxInstaller binds, so both installers have to serve the same
 * container setup.
 */
namespace Vortane.Core.Battle.Client.FX;

/// <summary>Makes the pools of the effects in the world.</summary>
public sealed class WorldFxInstaller : CustomSceneInstaller
{
    [Authored] private TemplatePoolConfig<Fx, ReferencePoolConfig> _damageFxConfig = null!;
    [Authored] private TemplatePoolConfig<Fx, ReferencePoolConfig> _respawnFxConfig = null!;
    [Authored] private TemplatePoolConfig<Fx, ReferencePoolConfig> _wallImpactFxConfig = null!;
    [Authored] private TemplatePoolConfig<Fx, ReferencePoolConfig> _shieldImpactFxConfig = null!;
    [Authored] private TemplatePoolConfig<Fx, ReferencePoolConfig> _healFxConfig = null!;

    public override void InstallBindings()
    {
        Container.Bind<IFxRoster>().To<FxRoster>().Single();
        Container.Bind<IWorldFxRoster>().ToMethod(CreateRoster).Single();
    }

    /// <summary>
    /// The five configs share one type, so exchanging two of them still compiles and shows the
    /// wrong effect.
    /// </summary>
    private WorldFxRoster CreateRoster(Container container) => new(
        new DamageFxSystem(PoolFactory.CreateDefaultAutoReleasingPool(_damageFxConfig), container.Create<DamageFxTransformer>()),
        new RespawnFxSystem(PoolFactory.CreateDefaultAutoReleasingPool(_respawnFxConfig)),
        new WallImpactFxSystem(PoolFactory.CreateDefaultAutoReleasingPool(_wallImpactFxConfig)),
        new ShieldImpactFxSystem(PoolFactory.CreateDefaultAutoReleasingPool(_shieldImpactFxConfig), container.Create<ShieldImpactFxTransformer>()),
        new HealFxSystem(PoolFactory.CreateDefaultAutoReleasingPool(_healFxConfig)));
}
