/*
 * Fixes the generic scene pool to merge cards, adding no behaviour.
 */
namespace Vortane.Core.UI.Screens;

public sealed class UIEquipmentItemMergeCardPool(ITemplateInstanceProvider<UIEquipmentItemMergeCard> instanceProvider, IPoolConfig config) : ScenePool<UIEquipmentItemMergeCard>(instanceProvider, config);
