/*
 * Supplies the logger, so that callers pass just the effect state.
 */
namespace Vortane.Core.Network.Server;

public sealed class TotemEffectDataFactory(ILogger<TotemEffectData> logger)
{
    public TotemEffectData Create(UnitEffectState effectState) => new(effectState, logger);
}
