/*
 * Closes the generic scene pool over hero cards and adds nothing.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

public sealed class UIHeroItemCardPool(ITemplateInstanceProvider<UIHeroItemCard> instanceProvider, IPoolConfig config) : ScenePool<UIHeroItemCard>(instanceProvider, config);
