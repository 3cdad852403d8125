/*
 * Turns one score's configured conditions into an object that judges units.
 */
namespace Vortane.Core.Battle;

public interface IMissionScoreFactory
{
    IMissionScore Create(IMissionScoreConfig config);
}
