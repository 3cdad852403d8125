/*
 * Decides for one unit whether a single score counts.
 */
namespace Vortane.Core.Battle;

public interface IMissionScore
{
    bool IsCredited(UnitNetwork unit);
}
