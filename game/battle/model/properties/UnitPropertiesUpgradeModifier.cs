/*
 * Rebuilds the level bonuses of a unit on each call of SetLevel. It empties its repository, then
 * walks the upgrade table and, for each level reached, copies new abilities into the roster and
 * applies the property modifications. The order of the table counts, since a later entry
 * overwrites an ability that an earlier one brought.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <summary>
/// Adds the modifications of all levels up to the present one, and replaces abilities by those that the levels bring.
/// </summary>
public sealed class UnitPropertiesUpgradeModifier(IUnitPropertyModificationRepository modifications, UnitUpgradeConfig? upgradeTable, Func<UnitImpactRoster> impacts)
{
    public void SetLevel(int level)
    {
        // Without this, a second call would add the same bonuses again.
        modifications.Clear();
        foreach (var data in upgradeTable?.Levels ?? [])
        {
            // At level 2, entries for 1 and 2 apply and 3 is skipped. The loop goes on, so the
            // entries may stand in any order for this check.
            if (data.Level > level)
                continue;
            UpgradeImpacts(data);
            foreach (var modification in data.Properties)
                modifications.Apply(modification);
        }
    }

    private void UpgradeImpacts(UnitUpgradeLevelConfigData data)
    {
        if (data.UpgradingImpactRoster is not { } upgrades)
            return;
        var roster = impacts();
        Upgrade(roster.Death, upgrades.Death);
        Upgrade(roster.Special, upgrades.Special);
        Upgrade(roster.Ultimate, upgrades.Ultimate);
        // A roster with one ability and an upgrade with three gets two empty places, so that the
        // indexes below exist.
        while (roster.Abilities.Count < upgrades.Abilities.Count)
            roster.Abilities.Add(new());
        for (var i = 0; i < upgrades.Abilities.Count; i++)
            Upgrade(roster.Abilities[i], upgrades.Abilities[i]);
    }

    private static void Upgrade(UnitImpactData place, UnitImpactData upgrade)
    {
        // An upgrade without a config leaves the place as it is.
        if (upgrade.Config is not null)
            place.CopyFrom(upgrade);
    }
}
