/*
 * Places the config's client module on the unit from client start to client stop, through the base
 * class's exchange.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <inheritdoc/>
public sealed class UnitClientModuleSpawner : UnitModuleSpawner<UnitClientModule>
{
    protected override UnitClientModule? GetModuleTemplate(UnitConfig config) => config.ClientModule;

    protected override void WhenClientStarts() => Init();

    protected override void WhenClientStops() => Deinit();
}
