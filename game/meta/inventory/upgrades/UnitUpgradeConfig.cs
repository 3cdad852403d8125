namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>How a kind of unit grows from level to level.</summary>
public sealed class UnitUpgradeConfig : UpgradeConfig<UnitUpgradeLevelConfigData>, IUnitUpgradeConfig;
