/*
 * Turns properties and modifications into text. Labels and suffixes come from one fixed English
 * table, while ToTerm builds a key for the translated name. ToText joins that term with the
 * formatted change, which ToChangingStringValue makes from the operation, the measure and the
 * value.
 */
using System.Globalization;

namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties;

/// <summary>Texts for properties and their changes.</summary>
public static class UnitPropertyExtensions
{
    public static string ToLabel(this UnitProperty unitProperty) => Words(unitProperty).Label;

    /// <summary>
    /// Describes the stored number, not the displayed one: a critical chance has the suffix
    /// "[0..1]" here, though ToChangingStringValue shows it in percent. Some properties have an
    /// empty suffix.
    /// </summary>
    public static string ToSuffix(this UnitProperty unitProperty) => Words(unitProperty).Suffix;

    /// <summary>
    /// The key contains the name of the enumeration member, for example
    /// "Common/UnitProperty/MoveSpeed", so renaming a member changes its key.
    /// </summary>
    public static Term ToTerm(this UnitProperty unitProperty) => new($"Common/UnitProperty/{unitProperty}");

    /// <summary>"Damage +15%", in the player's language.</summary>
    public static string ToText(this UnitPropertyModification modification) => $"{modification.Property.ToTerm()} {modification.ToChangingStringValue()}";

    /// <summary>"+15%", "-5", "900".</summary>
    public static string ToChangingStringValue(this UnitPropertyModification modification)
    {
        // A chance is stored as a share of 1, but players would not read "+0.03" as a chance.
        var isPercent = modification.Measure == UnitPropertyMeasure.Portion || modification.Property is UnitProperty.RangeCriticalChance or UnitProperty.MeleeCriticalChance;
        // A portion of 0.15 becomes 15, and so does a critical chance of 0.15 in units; 900 health
        // stays 900.
        var value = isPercent ? modification.Value * 100 : modification.Value;
        // Only an addition gets a plus, zero included. A negative value brings its own minus, and
        // setting or multiplying shows the bare number.
        var sign = modification.Operation == UnitPropertyOp.Add && value >= 0 ? "+" : "";
        // At most two decimals remain, with a point in every culture: a portion of 0.125 added
        // gives "+12.5%".
        return string.Create(CultureInfo.InvariantCulture, $"{sign}{value:0.##}{(isPercent ? "%" : "")}");
    }

    /// <summary>
    /// A new member of UnitProperty needs an entry here, otherwise its label and suffix throw.
    /// </summary>
    private static (string Label, string Suffix) Words(UnitProperty unitProperty) => unitProperty switch
    {
        UnitProperty.Health => ("Health", "points"),
        UnitProperty.Energy => ("Energy", "points"),
        UnitProperty.Stamina => ("Stamina", "points"),
        UnitProperty.MoveSpeed => ("Move Speed", ""),
        UnitProperty.TurnSpeed => ("Turn Speed", ""),
        UnitProperty.HealthRecoverySpeed => ("Health Recovery Speed", "hp percent/sec"),
        UnitProperty.EnergyRecoverySpeed => ("Energy Recovery Speed", "energy/sec"),
        UnitProperty.StaminaRecoverySpeed => ("Stamina Recovery Speed", "stamina/sec"),
        UnitProperty.MeleeDamage => ("Melee Damage", ""),
        UnitProperty.MeleeAttackTime => ("Melee Attack Time", "sec"),
        UnitProperty.MeleeAttackCooldown => ("Melee Attack Cooldown", "sec"),
        UnitProperty.MeleeCriticalChance => ("Melee Critical Chance", "[0..1]"),
        UnitProperty.MeleeCriticalDamageMult => ("Melee Critical Damage Mult", ""),
        UnitProperty.RangeDamage => ("Range Damage", ""),
        UnitProperty.RangeAttackTime => ("Range Attack Time", "sec"),
        UnitProperty.RangeAttackCooldown => ("Range Attack Cooldown", "sec"),
        UnitProperty.RangeCriticalChance => ("Range Critical Chance", "[0..1]"),
        UnitProperty.RangeCriticalDamageMult => ("Range Critical Damage Mult", ""),
        UnitProperty.RangeReloadDuration => ("Range Reload Duration", "sec"),
        UnitProperty.RangePatronsCount => ("Range Patrons Count", "patrons"),
        UnitProperty.Defense => ("Defense", "-∞ ÷ +∞"),
        _ => throw new ArgumentOutOfRangeException(nameof(unitProperty), unitProperty, "Wrong UnitProperty"),
    };
}
