/*
 * Builds a pool from each config, keyed by the type set on its template, and gives them to the
 * base repository.
 */
namespace Vortane.Core.Features.Pointing;

/// <inheritdoc cref="IReadOnlyUIPointerPoolRepository"/>
public sealed class UIPointerPoolRepository(ITemplateFactory templateFactory, TemplatePoolConfig<UIPointerBase, ReferencePoolConfig>[] poolConfigs)
    : PoolRepository<UIPointerType, UIPointerBase>(CreatePools(templateFactory, poolConfigs)), IReadOnlyUIPointerPoolRepository
{
    /// <summary>
    /// Two templates of the same type make ToDictionary throw. The lambda names IPool as its return
    /// type, because a dictionary of UIPointerPool values wouldn't convert to this one.
    /// </summary>
    private static Dictionary<UIPointerType, IPool<UIPointerBase>> CreatePools(
        ITemplateFactory templateFactory, TemplatePoolConfig<UIPointerBase, ReferencePoolConfig>[] poolConfigs) =>
        poolConfigs.ToDictionary(
            config => config.TemplateSource.Type,
            IPool<UIPointerBase> (config) => new UIPointerPool(new DiTemplateInstanceProvider<UIPointerBase>(config.TemplateSource, templateFactory), config.PoolConfig));
}
