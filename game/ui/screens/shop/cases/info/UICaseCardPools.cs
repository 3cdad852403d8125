/*
 * Gives each of the three kinds of case info card a pool type of its own, so that a constructor
 * can ask for the right pool by type. The pooling itself comes from ScenePool.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UICaseExcludeChanceCardPool(ITemplateInstanceProvider<UICaseExcludeChanceCard> instanceProvider, IPoolConfig config)
    : ScenePool<UICaseExcludeChanceCard>(instanceProvider, config);

public sealed class UICaseRarityContentCardPool(ITemplateInstanceProvider<UICaseRarityContentCard> instanceProvider, IPoolConfig config)
    : ScenePool<UICaseRarityContentCard>(instanceProvider, config);

public sealed class UICaseItemProbabilityCardPool(ITemplateInstanceProvider<UICaseItemProbabilityCard> instanceProvider, IPoolConfig config)
    : ScenePool<UICaseItemProbabilityCard>(instanceProvider, config);
