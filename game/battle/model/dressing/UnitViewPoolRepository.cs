/*
 * Builds one pool for each configured view template and hands the finished table to the base
 * class, keyed by the template itself.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <inheritdoc cref="IReadOnlyUnitViewPoolRepository"/>
public sealed class UnitViewPoolRepository(ITemplateFactory templateFactory, TemplatePoolConfig<BattleUnitView, IPoolConfig>[] poolConfigs)
    : PoolRepository<BattleUnitView, BattleUnitView>(CreatePools(templateFactory, poolConfigs)), IReadOnlyUnitViewPoolRepository
{
    /// <summary>
    /// Static, because it runs before the base constructor. ToDictionary throws if two configs name
    /// the same template.
    /// </summary>
    private static Dictionary<BattleUnitView, IPool<BattleUnitView>> CreatePools(
        ITemplateFactory templateFactory, TemplatePoolConfig<BattleUnitView, IPoolConfig>[] poolConfigs) =>
        poolConfigs.ToDictionary(
            config => config.TemplateSource,
            IPool<BattleUnitView> (config) => new UnitViewPool(new DiTemplateInstanceProvider<BattleUnitView>(config.TemplateSource, templateFactory), config.PoolConfig));
}
