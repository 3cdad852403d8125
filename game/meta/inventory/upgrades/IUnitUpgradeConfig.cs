/*
 * Fixes the level type, so that users need no type argument.
 */
namespace Vortane.Meta.Features.Inventory.Hero;

public interface IUnitUpgradeConfig : IUpgradeConfig<UnitUpgradeLevelConfigData>;
