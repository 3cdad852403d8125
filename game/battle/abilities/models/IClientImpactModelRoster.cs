/*
 * Offers a unit's abilities by kind and as one sequence, for reading but not for casting.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public interface IClientImpactModelRoster
{
    IClientImpactModel Death { get; }
    IClientImpactModel Special { get; }
    IClientImpactModel Ultimate { get; }
    IReadOnlyList<IClientImpactModel> Abilities { get; }
    IEnumerable<IClientImpactModel> AllImpacts { get; }
}
