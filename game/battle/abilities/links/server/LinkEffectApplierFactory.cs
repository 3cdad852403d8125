/*
 * Keeps the shared state factory and logger, so that callers pass only the receiver.
 */
namespace Vortane.Core.Battle.Server.Impact;

public sealed class LinkEffectApplierFactory(UnitEffectStateFactory effectStateFactory, ILogger logger)
{
    public LinkEffectApplier Create(IUnitEffectReceiver receiver) => new(receiver, effectStateFactory, logger);
}
