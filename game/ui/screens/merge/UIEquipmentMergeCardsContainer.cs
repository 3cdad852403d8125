/*
 * Fixes the generic card container to merge cards and their data.
 */
namespace Vortane.Core.UI.Screens;

public sealed class UIEquipmentMergeCardsContainer : UIInventoryItemCardsContainer<UIEquipmentItemMergeCard, EquipmentItemMergeCardData>;
