namespace Vortane.Core.UI;

/// <summary>The template of the slot that shows a prize.</summary>
public sealed class GachaRarityRewardSlotMap : EnumMap<GachaRarity, UIGachaRewardSlot?>;
