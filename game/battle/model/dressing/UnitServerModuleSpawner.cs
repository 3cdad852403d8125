/*
 * Places the config's server module on the unit from server start to server stop, through the base
 * class's exchange.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <inheritdoc/>
public sealed class UnitServerModuleSpawner : UnitModuleSpawner<UnitServerModule>
{
    protected override UnitServerModule? GetModuleTemplate(UnitConfig config) => config.ServerModule;

    protected override void WhenServerStarts() => Init();

    protected override void WhenServerStops() => Deinit();
}
