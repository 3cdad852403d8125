namespace Vortane.Meta.Features.Common.Config;

/// <summary>Anything that the inventory stores.</summary>
public abstract class InventoryItemConfig : RewardableEntityConfig;
