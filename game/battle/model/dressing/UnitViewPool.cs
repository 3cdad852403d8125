namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Keeps views of one template.</summary>
public sealed class UnitViewPool(ITemplateInstanceProvider<BattleUnitView> instanceProvider, IPoolConfig config)
    : ScenePool<BattleUnitView>(instanceProvider, config);
