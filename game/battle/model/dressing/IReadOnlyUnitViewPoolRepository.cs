namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Pools by the template of their views. Looks that are rare have none.</summary>
public interface IReadOnlyUnitViewPoolRepository : IReadOnlyPoolRepository<BattleUnitView, BattleUnitView>;
