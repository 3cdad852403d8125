namespace Vortane.Meta.Features.Common.Config;

/// <summary>What is kept in the inventory.</summary>
public abstract class InventoryItemConfig : RewardableEntityConfig;
