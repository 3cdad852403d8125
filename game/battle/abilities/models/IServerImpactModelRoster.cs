/*
 * Offers a unit's abilities in the form that the server can execute and interrupt.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public interface IServerImpactModelRoster
{
    IServerImpactModel Death { get; }
    IServerImpactModel Special { get; }
    IServerImpactModel Ultimate { get; }
    IReadOnlyList<IServerImpactModel> Abilities { get; }
    IEnumerable<IServerImpactModel> AllImpacts { get; }
}
