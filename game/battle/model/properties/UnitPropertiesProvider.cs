/*
 * Feeds six sources of modifications into one composite repository with a cache on top, from which
 * the unit's numbers are read. The setters reach the sources through modifiers, while the
 * properties, the weapon overrides and the recovery overrides read from the cache, so nothing here
 * stores a final value. The constructor wires this up and ends with Reset, which loads the
 * config's values; level, weapons and equipment can then be set on top. Reset leaves the battle's
 * changes alone, for they come from a repository that this class only reads.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <summary>
/// Combines what makes up a unit: its config, its level, its weapons, its equipment, and what the battle has changed,
/// in this order.
/// </summary>
public sealed class UnitPropertiesProvider : IReadOnlyUnitPropertiesProvider, IDisposable
{
    /// <summary>
    /// Pairs each property with the way to read its number from a ranged weapon. The constructor
    /// hands the table to the modifier for ranged weapons.
    /// </summary>
    private static readonly (UnitProperty, Func<IRangeWeapon, float>)[] RangeProperties =
    [
        (UnitProperty.RangeDamage, weapon => weapon.GetDamage(0)),
        (UnitProperty.RangePatronsCount, weapon => weapon.PatronsCount),
        (UnitProperty.RangeReloadDuration, weapon => weapon.ReloadSeconds),
        (UnitProperty.RangeAttackTime, weapon => weapon.ShootTime),
        (UnitProperty.RangeAttackCooldown, weapon => weapon.Cooldown),
        (UnitProperty.RangeCriticalChance, weapon => weapon.CriticalDamageChance),
        (UnitProperty.RangeCriticalDamageMult, weapon => weapon.CriticalDamageMultiplier),
    ];

    /// <summary>
    /// The same for melee weapons, without a magazine or a reload.
    /// </summary>
    private static readonly (UnitProperty, Func<IMeleeWeapon, float>)[] MeleeProperties =
    [
        (UnitProperty.MeleeDamage, weapon => weapon.GetDamage(0)),
        (UnitProperty.MeleeAttackTime, weapon => weapon.ShootTime),
        (UnitProperty.MeleeAttackCooldown, weapon => weapon.Cooldown),
        (UnitProperty.MeleeCriticalChance, weapon => weapon.CriticalDamageChance),
        (UnitProperty.MeleeCriticalDamageMult, weapon => weapon.CriticalDamageMultiplier),
    ];

    private readonly UnitConfig _unitConfig;
    /// <summary>
    /// The config's base values, written only by SetBase.
    /// </summary>
    private readonly UnitPropertyModificationRepository _unitModifications = new();
    /// <summary>
    /// A field, unlike the upgrade and weapon repositories, because Reset empties it directly;
    /// those are reached only through their modifiers.
    /// </summary>
    private readonly UnitPropertyModificationRepository _equipmentModifications = new();
    private readonly UnitPropertyModificationCachedRepository _cachedModificationRepository;
    private readonly RangeWeaponOverride _rangeWeaponOverride;
    private readonly MeleeWeaponOverride _meleeWeaponOverride;
    private readonly UnitPropertiesUpgradeModifier _unitUpgradeModifier;
    private readonly UnitPropertiesWeaponModifier<IRangeWeapon> _rangeWeaponModifier;
    private readonly UnitPropertiesWeaponModifier<IMeleeWeapon> _meleeWeaponModifier;
    private readonly UnitPropertiesEquipmentModifier _equipmentModifier;

    /// <param name="networkModificationRepository">The battle's changes; it outlives this object.</param>
    public UnitPropertiesProvider(UnitConfig unitConfig, IReadOnlyUnitPropertyModificationRepository networkModificationRepository)
    {
        _unitConfig = unitConfig;
        var upgradeModifications = new UnitPropertyModificationRepository();
        var rangeWeaponModifications = new UnitPropertyModificationRepository();
        var meleeWeaponModifications = new UnitPropertyModificationRepository();
        // The order of the arguments matters: the base values are Set operations and come first,
        // so that later sources build on them. The battle's changes come last.
        _cachedModificationRepository = new(new UnitPropertyModificationCompositeRepository(
            _unitModifications, upgradeModifications, rangeWeaponModifications, meleeWeaponModifications, _equipmentModifications, networkModificationRepository));

        // Passed as a function because Impacts is still null here, and because each Reset replaces
        // the roster. A stored reference would go on pointing to the old copy.
        _unitUpgradeModifier = new(upgradeModifications, unitConfig.UpgradeTable, () => Impacts);
        // Each override reads from the cache, while its modifier gets the repository that feeds
        // the cache. Both share one override, so it has to be created before the modifier.
        _rangeWeaponOverride = new(_cachedModificationRepository, unitConfig.DefaultWeapon);
        _rangeWeaponModifier = new(rangeWeaponModifications, _rangeWeaponOverride, RangeProperties);
        _meleeWeaponOverride = new(_cachedModificationRepository, unitConfig.DefaultMeleeWeapon);
        _meleeWeaponModifier = new(meleeWeaponModifications, _meleeWeaponOverride, MeleeProperties);
        _equipmentModifier = new(_equipmentModifications);

        HpAutoRecovery = new HpAutoRecoveryOverride(_cachedModificationRepository, unitConfig.HpAutoRecovery);
        EnergyAutoRecovery = new EnergyAutoRecoveryOverride(_cachedModificationRepository);
        StaminaAutoRecovery = new StaminaAutoRecoveryOverride(_cachedModificationRepository);
        // Has to come last, since it uses the modifiers created above.
        Reset();
    }

    public float Health => _cachedModificationRepository.GetValue(UnitProperty.Health);
    public float Defense => _cachedModificationRepository.GetValue(UnitProperty.Defense);
    public float Stamina => _cachedModificationRepository.GetValue(UnitProperty.Stamina);
    public float Energy => _cachedModificationRepository.GetValue(UnitProperty.Energy);
    public float Speed => _cachedModificationRepository.GetValue(UnitProperty.MoveSpeed);
    public float TurnSpeed => _cachedModificationRepository.GetValue(UnitProperty.TurnSpeed);

    /// <summary>A copy for this unit, which levels change.</summary>
    public UnitImpactRoster Impacts { get; private set; } = null!;

    /// <summary>
    /// Explicit, so that users of the interface get the read-only roster and users of the class the
    /// one that can be changed.
    /// </summary>
    IReadOnlyUnitImpactRoster IReadOnlyUnitPropertiesProvider.Impacts => Impacts;

    // None without a weapon: an override around nothing would let every melee unit shoot.
    public IRangeWeapon? RangeWeapon => _rangeWeaponOverride.OriginalWeapon is null ? null : _rangeWeaponOverride;
    public IMeleeWeapon? MeleeWeapon => _meleeWeaponOverride.OriginalWeapon is null ? null : _meleeWeaponOverride;

    public IHpAutoRecoveryConfig HpAutoRecovery { get; }
    public IEnergyAutoRecoveryConfig EnergyAutoRecovery { get; }
    public IStaminaAutoRecoveryConfig StaminaAutoRecovery { get; }

    /// <summary>Back to level 0 with the weapons of its config, without equipment.</summary>
    public void Reset()
    {
        // Comes before SetUnitLevel, whose modifier fetches the roster through Impacts. The clone
        // keeps level changes out of the shared config. Whoever kept the previous roster now holds
        // an outdated one.
        Impacts = _unitConfig.ImpactRoster.Clone();
        // Equipment is only ever added, so without this the next SetEquipment would stack on the
        // items worn before.
        _equipmentModifications.Clear();
        // SetBase only adds as well; without this each Reset would pile up another set of base
        // values.
        _unitModifications.Clear();
        SetBase(UnitProperty.Health, _unitConfig.Health);
        SetBase(UnitProperty.Defense, _unitConfig.Defense);
        SetBase(UnitProperty.Stamina, _unitConfig.Stamina);
        SetBase(UnitProperty.Energy, _unitConfig.Energy);
        SetBase(UnitProperty.MoveSpeed, _unitConfig.Speed);
        SetBase(UnitProperty.TurnSpeed, _unitConfig.TurnSpeed);
        // A config without this recovery yields null, and SetBase then adds nothing.
        SetBase(UnitProperty.HealthRecoverySpeed, _unitConfig.HpAutoRecovery?.PercentPerSecond);
        SetBase(UnitProperty.EnergyRecoverySpeed, _unitConfig.EnergyAutoRecovery?.Speed);
        SetBase(UnitProperty.StaminaRecoverySpeed, _unitConfig.StaminaAutoRecovery?.Speed);
        SetUnitLevel(UnitConfig.InitialUnitLevel);
        // If the config has no such weapon, this passes null and removes the one set earlier.
        SetRangeWeapon(_unitConfig.DefaultWeapon);
        SetMeleeWeapon(_unitConfig.DefaultMeleeWeapon);
    }

    public void SetUnitLevel(int level) => _unitUpgradeModifier.SetLevel(level);

    /// <summary>If it is null, the unit gets the weapon of its config, if there is one.</summary>
    public void SetRangeWeapon<TWeapon>(TWeapon? weapon) where TWeapon : class, IRangeWeapon, IUpgradeableEquipment =>
        SetWeapon(_rangeWeaponModifier, weapon, weapon, _unitConfig.DefaultWeapon);

    /// <inheritdoc cref="SetRangeWeapon"/>
    public void SetMeleeWeapon<TWeapon>(TWeapon? weapon) where TWeapon : class, IMeleeWeapon, IUpgradeableEquipment =>
        SetWeapon(_meleeWeaponModifier, weapon, weapon, _unitConfig.DefaultMeleeWeapon);

    /// <summary>Call it once after each <see cref="Reset"/>.</summary>
    public void SetEquipment(IEnumerable<IUpgradeableEquipment> items) => _equipmentModifier.SetEquipment(items);

    public void Dispose() => _cachedModificationRepository.Dispose();

    /// <summary>
    /// The weapon comes in twice, as a weapon and as equipment, because the type parameter here
    /// promises only IWeapon. Both arguments are the same object, so they are null together.
    /// </summary>
    private static void SetWeapon<TWeapon>(
        UnitPropertiesWeaponModifier<TWeapon> modifier, TWeapon? weapon, IUpgradeableEquipment? upgrades, WeaponConfig? defaultWeapon) where TWeapon : class, IWeapon
    {
        // The config's weapon then fills both roles. If it is not of the wanted kind, the cast
        // gives null and it counts as no weapon.
        if (weapon is null)
            (weapon, upgrades) = (defaultWeapon as TWeapon, defaultWeapon);
        // Asked again, for the config may have had nothing to offer. Past this test upgrades can't
        // be null either.
        if (weapon is null)
            modifier.SetWeapon(null);
        else
            modifier.SetWeapon(weapon, upgrades!.Rarity, upgrades.Level, upgrades.RarityProperties);
    }

    private void SetBase(UnitProperty property, float? value)
    {
        // Only null is skipped. A 0 in the config is still applied as a base value.
        if (value is { } set)
            _unitModifications.Apply(new(UnitPropertyOp.Set, property, set));
    }
}
