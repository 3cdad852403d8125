/*
 * Binds a single roster of floating numbers, words and pictures. CreateRoster builds each system
 * by hand around its own pool, and puts a spawner between the pool and the system for stopped
 * hits, so that these can share a number. FxRoster receives the result through IUiVfxRoster.
 */
namespace Vortane.Core.Battle.Client.FX;

/// <summary>Makes the pools of the floating numbers and words.</summary>
public sealed class UiFxInstaller : CustomSceneInstaller
{
    [Authored] private TemplatePoolConfig<UiVfxStatItem, ReferencePoolConfig> _expFxConfig = null!;
    [Authored] private TemplatePoolConfig<UiVfxStatItem, ReferencePoolConfig> _healFxConfig = null!;
    [Authored] private TemplatePoolConfig<UiFxDamageComponent, ReferencePoolConfig> _invulFxConfig = null!;
    [Authored] private TemplatePoolConfig<UiFxEffectIndicator, ReferencePoolConfig> _effectIndicatorConfig = null!;
    [Authored] private TemplatePoolConfig<UiVfxItem, ReferencePoolConfig> _aggroFxConfig = null!;

    public override void InstallBindings() => Container.Bind<IUiVfxRoster>().ToMethod(CreateRoster).Single();

    /// <summary>
    /// Experience and healing use the same system type and config type, so their order must match
    /// the UiVfxRoster constructor: the compiler won't notice an exchange.
    /// </summary>
    private UiVfxRoster CreateRoster(Container container) => new(
        new UiVfxStatSystem(PoolFactory.CreateDefaultAutoReleasingPool(_expFxConfig)),
        new UiVfxStatSystem(PoolFactory.CreateDefaultAutoReleasingPool(_healFxConfig)),
        new UiFxDamageSystem<UiFxDamageComponent>(new UiFxDamageSpawner<UiFxDamageComponent>(PoolFactory.CreateDefaultAutoReleasingPool(_invulFxConfig))),
        new UiFxEffectIndicatorSystem(PoolFactory.CreateDefaultAutoReleasingPool(_effectIndicatorConfig)),
        new UiVfxSystem(PoolFactory.CreateDefaultAutoReleasingPool(_aggroFxConfig)));
}
