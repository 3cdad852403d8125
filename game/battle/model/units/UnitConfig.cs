namespace Vortane.Core.Battle;

/// <summary>
/// A kind of unit, hero or robot. Its numbers are those of level 0 without equipment; a battle uses the values of the
/// unit's properties provider, which starts from them.
/// </summary>
public sealed class UnitConfig : Asset, IConfig, INormalised
{
    public const int InitialUnitLevel = 0;

    [Authored] private BattleUnitView _view = null!;
    [Authored] private UnitView _preview = null!;
    [Authored] private DamageMultiplier[] _damageMultipliers = [];
    private Dictionary<DamageType, float>? _damageMultipliersCache;

    [field: Authored] public string Id { get; init; } = null!;

    /// <summary>The item that belongs to this unit; robots have none, but bosses take their name from one.</summary>
    [field: Authored] public HeroItemConfig? Hero { get; init; }

    [field: Authored] public bool IsBoss { get; init; }

    public BattleUnitView View
    {
        get => _view;
        init => _view = value;
    }

    /// <summary>For menus. Usually it is on the same object as <see cref="View"/>; then one of the two is enough.</summary>
    public UnitView Preview
    {
        get => _preview;
        init => _preview = value;
    }

    [field: Authored] public UnitViewConfig ViewConfig { get; init; } = null!;

    [field: Authored] public UnitClientModule? ClientModule { get; init; }

    [field: Authored] public UnitServerModule? ServerModule { get; init; }

    /// <summary>Heroes need one too: they fight on when their player has left.</summary>
    [field: Authored] public UnitAIConfig UnitAIConfig { get; init; } = null!;

    /// <summary>What a boss turns into when nearly beaten.</summary>
    [field: Authored] public UnitPhaseConfig? UnitPhaseConfig { get; init; }

    /// <summary>The number of the phase, only for people who read the file.</summary>
    [field: Authored] public int Phase { get; init; }

    [field: Authored] public UnitActionRoster UnitActionRoster { get; init; } = null!;

    [field: Authored] public UnitUpgradeConfig? UpgradeTable { get; init; }

    [field: Authored] public float BodyMass { get; init; } = 80;

    public IReadOnlyList<DamageMultiplier> DamageMultipliers
    {
        init => _damageMultipliers = [.. value];
    }

    [field: Authored] public DeathRewards DeathRewards { get; init; } = new();

    [field: Authored] public BattleBotType BotType { get; init; }

    [field: Authored] public RangeWeaponConfig? DefaultWeapon { get; init; }

    [field: Authored] public MeleeWeaponConfig? DefaultMeleeWeapon { get; init; }

    /// <summary>Only for people who read the file.</summary>
    [field: Authored] public int GearScore { get; init; }

    [field: Authored] public int SpawnScore { get; init; }

    [field: Authored] public float Health { get; init; }

    /// <summary>1 leaves damage as it is, 2 blocks all of it, 0 doubles it.</summary>
    [field: Authored] public float Defense { get; init; } = 1;

    [field: Authored] public float Stamina { get; init; }

    /// <summary>What the ultimate ability costs, up to 100. With 0 it is always ready.</summary>
    [field: Authored] public float Energy { get; init; }

    /// <summary>Metres a second.</summary>
    [field: Authored] public float Speed { get; init; } = 8;

    /// <summary>Degrees a second.</summary>
    [field: Authored] public float TurnSpeed { get; init; } = 2000;

    [field: Authored] public HpAutoRecoveryConfig? HpAutoRecovery { get; init; }

    [field: Authored] public EnergyAutoRecoveryConfig? EnergyAutoRecovery { get; init; }

    [field: Authored] public StaminaAutoRecoveryConfig? StaminaAutoRecovery { get; init; }

    [field: Authored("impacts")] public UnitImpactRoster ImpactRoster { get; init; } = new();

    /// <summary>In the current language; empty without a hero.</summary>
    public new string Name => Hero?.Name.ToString() ?? "";

    public Sprite? Sprite => Hero?.GetMediumIcon();

    public HeroClass Class => Hero?.Class ?? throw new InvalidOperationException($"{this} is no hero's unit and has no class.");

    public IReadOnlyUnitImpactRoster Impacts => ImpactRoster;

    /// <summary>The factor for a kind of damage: 1 where none is set.</summary>
    public float GetDamageMultiplier(DamageType type)
    {
        _damageMultipliersCache ??= _damageMultipliers.ToDictionary(multiplier => multiplier.Type, multiplier => multiplier.Multiplier);
        return _damageMultipliersCache.GetValueOrDefault(type, 1);
    }

    public override string ToString() => Id ?? base.ToString();

    void INormalised.Normalise(string address)
    {
        _preview ??= _view?.Get<UnitView>()!;
        _view ??= _preview?.Get<BattleUnitView>()!;
        if (Health <= 0)
            throw new InvalidOperationException("needs a health above 0, or it is dead at once.");
        if (_damageMultipliers.GroupBy(multiplier => multiplier.Type).FirstOrDefault(group => group.Count() > 1) is { } twice)
            throw new InvalidOperationException($"lists the damage type {twice.Key} twice.");
    }
}
