namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Pools by the template of their views. Rare views have no pool.</summary>
public interface IReadOnlyUnitViewPoolRepository : IReadOnlyPoolRepository<BattleUnitView, BattleUnitView>;
