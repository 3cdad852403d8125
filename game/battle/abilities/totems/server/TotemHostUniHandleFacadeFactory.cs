/*
 * Passes the shared factories and logger to each new facade, so that callers supply just the host
 * unit.
 */
namespace Vortane.Core.Network.Server;

public sealed class TotemHostUniHandleFacadeFactory(
    TotemEffectDataFactory effectDataFactory, UnitEffectStateFactory effectStateFactory, ILogger<TotemHostUniHandleFacade> logger)
{
    public TotemHostUniHandleFacade Create(UnitNetwork hostUnit) => new(hostUnit, effectDataFactory, effectStateFactory, logger);
}
