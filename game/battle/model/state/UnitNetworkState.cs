namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// The state of a unit that all sides know, and what follows from its config: its properties, its body and the phases
/// of a boss. The server decides. Health and stamina have components of their own.
/// <para>It is initialised when both its config has been applied and its network object has started; after that a
/// pooled unit of a client goes through stop and start anew for each use.</para>
/// </summary>
public sealed class UnitNetworkState
    : NetComponent, IEnergy, IExp, IDamageReceiverState, IRespawnableState, IExpReceiverState, IInvincibleState, ICapturedState
{
    // The order of these is their order on the wire.
    private readonly SyncList<EquipmentDto> _equipments = new();
    private readonly SyncVar<float> _energy;
    private readonly SyncVar<string?> _playerId = new();
    private readonly SyncVar<string?> _playerName;
    private readonly SyncVar<string?> _playerAvatarId = new();
    private readonly SyncVar<int> _exp;
    private readonly SyncVar<NetObject?> _target;
    private readonly SyncVar<int> _patronsCount;
    private readonly SyncVar<int> _capturedCounter;
    private readonly SyncVar<UnitConfig?> _unitConfig;
    private readonly SyncVar<bool> _isInvincible;
    private readonly SyncVar<BattleUnitType> _unitType = new();
    private readonly SyncVar<BehaviourState> _behaviourState;
    private readonly SyncVar<int> _heroLevel = new();
    private readonly SyncVar<int> _spawnScore = new();
    private readonly SyncVar<int> _deathsCounter = new();
    private readonly SyncVar<bool> _isAllyBot = new();

    [Authored, Fill(From.Own | From.Children, inactive: true)] private UnitBattlePointsState _battlePoints = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private UnitHealthState _healthState = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private UnitStaminaState _staminaState = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private UnitNetwork _unitNetwork = null!;
    [Authored] private UnitRandomConfig _randomConfig = null!;

    private readonly UnitPropertiesProviderFactory _providerFactory = new();
    private UnitPropertiesProvider? _propertiesProvider;
    private SceneObject? _deadBody;

    /// <summary>The config of a boss's first phase; for other units their only config.</summary>
    private UnitConfig? _firstPhase;

    private double _lastSingleAttackFixedTime = double.MinValue;

    /// <summary>Seconds of an interrupted reload that are already done.</summary>
    private double _reloaded;

    private double _reloadsSince;
    private bool _isUnitInitialized;
    private bool _isNetworkInitialized;

    /// <summary>The state and the config at the last reset of the random numbers. A change of either resets them.</summary>
    private (BehaviourState, UnitConfig?) _seededFor;

    public UnitNetworkState()
    {
        _playerName = new((_, name) => _playerName!.SetSilently(ShownName.Of(name)));
        _energy = new(OnEnergyChanged);
        _exp = new(OnExpChanged);
        _target = new(OnTargetChanged);
        _patronsCount = new(OnPatronsCountChanged);
        _capturedCounter = new(OnIsCapturedChanged);
        _unitConfig = new(OnUnitConfigChanged);
        _isInvincible = new(OnIsInvincibleChanged);
        _behaviourState = new(OnBehaviourStateChanged);
    }

    public event Action<UnitNetworkState>? Initialized;

    /// <summary>On a client only, before anything is removed.</summary>
    public event Action<UnitNetworkState>? Deinitializing;

    public event Action? SingleAttacked;
    public event IReadOnlyHealth.Changed? HealthChanged;
    public event IReadOnlyHealth.Changed? MaxHealthChanged;

    /// <summary>The unit is alive again.</summary>
    public event Action<UnitNetworkState>? Raised;

    /// <summary>A boss with another phase is alive again by the end of this event: check <see cref="IsInLastPhase"/>.</summary>
    public event Action<UnitNetworkState>? Died;

    public event IEnergy.Changed? EnergyChanged;
    public event Action? EnergyFilled;
    public event Action? EnergyReset;
    public event IExp.Changed? ExpChanged;
    public event Action<NetObject?>? TargetChanged;
    public event Action? PatronsCountChanged;
    public event Action? IsCapturedChanged;

    /// <summary>With the old and the new config.</summary>
    public event Action<UnitConfig?, UnitConfig?>? UnitConfigChanged;

    public event Action? IsInvincibleChanged;
    public event Action? BehaviourStateChanged;

    public event Action? StaminaChanged
    {
        add => _staminaState.StaminaChanged += value;
        remove => _staminaState.StaminaChanged -= value;
    }

    public event Action? MaxStaminaChanged
    {
        add => _staminaState.MaxStaminaChanged += value;
        remove => _staminaState.MaxStaminaChanged -= value;
    }

    public UnitNetwork UnitNetwork => _unitNetwork;
    public UnitHealthState HealthState => _healthState;
    public UnitStaminaState StaminaState => _staminaState;
    public UnitBattlePointsState BattlePoints => _battlePoints;

    /// <summary>Null before the first config.</summary>
    public IReadOnlyUnitPropertiesProvider? PropertiesProvider => _propertiesProvider;

    /// <summary>Null for a unit without such a weapon.</summary>
    public IRangeWeapon? RangeWeapon => _propertiesProvider?.RangeWeapon;

    /// <inheritdoc cref="RangeWeapon"/>
    public IMeleeWeapon? MeleeWeapon => _propertiesProvider?.MeleeWeapon;

    /// <summary>The same numbers on all sides.</summary>
    public UnitRandom? Random { get; set; }

    /// <summary>The unit's own body; null while it has no config.</summary>
    public UnitViewConfig? ViewConfig { get; set; }

    public bool IsInitialized => _isUnitInitialized && _isNetworkInitialized;

    public string PlayerId => _playerId.Value ?? "";

    /// <summary>The hero was played by the AI from the beginning, never by a player.</summary>
    public bool IsAllyBot => _isAllyBot.Value;

    public string PlayerName => _playerName.Value ?? "";
    public string? PlayerAvatarId => _playerAvatarId.Value;
    public BattleUnitType UnitType => _unitType.Value;
    public int HeroLevel => _heroLevel.Value;
    public int SpawnScore => _spawnScore.Value;
    public int DeathsCounter => _deathsCounter.Value;

    /// <summary>The config's identifier; empty without one.</summary>
    public string Id => UnitConfig?.Id ?? "";

    public Vector3 Position => Transform.Position;
    public float BodyRadius => ViewConfig.OrNull()?.BodyFxRadius ?? 0;
    public float Defense => _propertiesProvider?.Defense ?? 0;

    public float Health
    {
        get => _healthState.Health;
        set => _healthState.Health = value;
    }

    public float MaxHealth
    {
        get => _healthState.MaxHealth;
        set => _healthState.MaxHealth = value;
    }

    public bool IsDead => _healthState.IsDead;
    public bool IsHealthFull => _healthState.IsHealthFull;

    /// <summary>Of a boss: over all phases, for the interface.</summary>
    public float PhasesMaxHealth => _healthState.PhasesMaxHealth;

    /// <inheritdoc cref="PhasesMaxHealth"/>
    public float PhasesHealth => UnitConfig is { } config ? UnitPhases.Health(config, Health, MaxHealth) : Health;

    /// <summary>Whether the next death is final.</summary>
    public bool IsInLastPhase => UnitConfig?.UnitPhaseConfig is null;

    public float Stamina
    {
        get => _staminaState.Stamina;
        set => _staminaState.Stamina = value;
    }

    public float MaxStamina
    {
        get => _staminaState.MaxStamina;
        set => _staminaState.MaxStamina = value;
    }

    public bool IsStaminaFull => _staminaState.IsStaminaFull;

    /// <summary>Kept between 0 and the maximum.</summary>
    public float Energy
    {
        get => _energy.Value;
        set => _energy.Write(value < 0 ? 0 : Math.Min(value, MaxEnergy), OnEnergyChanged);
    }

    public float MaxEnergy => _propertiesProvider?.Energy ?? 0;

    public bool IsEnergyFull => Energy.Near(MaxEnergy);

    public int Exp
    {
        get => _exp.Value;
        set => _exp.Write(value, OnExpChanged);
    }

    /// <summary>What the unit aims at. Only the client that plays it writes it.</summary>
    public NetObject? Target
    {
        get => _target.Value;
        set => _target.Write(value, OnTargetChanged);
    }

    /// <summary>The shots left in the magazine.</summary>
    public int PatronsCount
    {
        get => _patronsCount.Value;
        set => NetworkHelper.ModifySyncVar(_patronsCount, value, OnPatronsCountChanged);
    }

    public int MaxPatrons => RangeWeapon?.PatronsCount ?? 0;

    /// <summary>
    /// Seconds that a reload would take if it began now. One that was interrupted by a dodge or a push goes on where it
    /// was: else a boss who strikes often enough would keep a hero from ever shooting.
    /// </summary>
    public float ReloadLeft => Math.Max((RangeWeapon?.ReloadSeconds ?? 0) - (float)_reloaded, 0);

    public UnitConfig? UnitConfig
    {
        get => _unitConfig.Value;
        set => NetworkHelper.ModifyObjectSyncVar(_unitConfig, value, OnUnitConfigChanged);
    }

    public bool IsInvincible
    {
        get => _isInvincible.Value;
        set => NetworkHelper.ModifySyncVar(_isInvincible, value, OnIsInvincibleChanged);
    }

    /// <summary>Counted: a unit that was captured twice has to be released twice.</summary>
    public bool IsCaptured
    {
        get => _capturedCounter.Value > 0;
        set
        {
            var count = _capturedCounter.Value + (value ? 1 : -1);
            if (count < 0)
                throw new InvalidOperationException($"netId: {NetId} | Negative {nameof(_capturedCounter)}!");
            NetworkHelper.ModifySyncVar(_capturedCounter, count, OnIsCapturedChanged);
        }
    }

    /// <summary>Setting it does nothing where <see cref="CanSwitchStateTo"/> refuses. On a client it lasts until the server's next value.</summary>
    public BehaviourState BehaviourState
    {
        get => _behaviourState.Value;
        set
        {
            if (!CanSwitchStateTo(value))
                return;
            var isNew = value != BehaviourState;
            _behaviourState.Write(value, OnBehaviourStateChanged);
            // Sent at once: else two attacks in a row would reach the clients as one, and a hit that follows would
            // change the health that seeds the random draws of all sides.
            if (isNew)
                SendChangesNow();
        }
    }

    /// <summary>The cycle of the last single attack is not over yet.</summary>
    public bool SingleAttackInProcess => RangeWeapon is { } weapon && World.Clock.Now < _lastSingleAttackFixedTime + weapon.Cooldown;

    /// <summary>
    /// Seconds in which the start of the same attack may be reported again: by a second step of its cycle, and to
    /// clients by the server, a little later than their own cycle on a bad line.
    /// </summary>
    private double AttackEcho => (RangeWeapon?.Cooldown ?? 0) * _unitNetwork.UnitNetworkEffects.Params.AttackCooldownMultiplier / 2;

    /// <summary>On the server, once for each new unit, before it is spawned.</summary>
    public void Init(PawnCreationDto creationDto)
    {
        if (!CheckServer())
            return;
        Energy = 0;
        _unitType.Value = creationDto.Type;
        _playerId.Value = creationDto.PlayerId;
        _playerName.Value = ShownName.Of(creationDto.Name);
        _isAllyBot.Value = creationDto.IsAllyBot;
        _playerAvatarId.Value = creationDto.AvatarId;
        _heroLevel.Value = creationDto.Level;
        _spawnScore.Value = creationDto.SpawnScore;
        // The handler needs the equipment, which is set after the config: so it is called by hand later.
        _unitConfig.SetSilently(creationDto.Config);
        foreach (var equipment in creationDto.Equipments)
            _equipments.Add(equipment);
        OnUnitConfigChanged(null, creationDto.Config);
    }

    public bool CanSwitchStateTo(BehaviourState nextState)
    {
        if (nextState == BehaviourState.Dead)
            return true;
        if (BehaviourState == BehaviourState.Dead && IsDead)
            return false;
        if (_unitNetwork.ImpactRoster is { Ultimate.IsCasting: true })
            return nextState == BehaviourState.None;
        return nextState switch
        {
            BehaviourState.MeleeAttack => BehaviourState == BehaviourState.None,
            BehaviourState.Reload => BehaviourState == BehaviourState.None
                && !_unitNetwork.UnitNetworkEffects.Params.InfiniteAmmo
                && RangeWeapon is { } weapon
                && PatronsCount < weapon.PatronsCount,
            _ => true,
        };
    }

    /// <summary>Exchanges the living body for the dead one, or the other way round.</summary>
    public void EnableDeadState(bool enable)
    {
        if (ViewConfig.Exists())
            ViewConfig.SceneObject.Active = !enable;
        if (_deadBody.Exists())
            _deadBody.Active = enable;
    }

    /// <summary>Notes that an attack begins, on each side separately; the server also informs its clients.</summary>
    public void SingleAttack()
    {
        if (NoteSingleAttack() && IsServer)
            SingleAttackSync();
    }

    [ClientCall]
    public void SingleAttackSync()
    {
        if (Relay())
            return;
        if (IsClientOnly && !IsLocalPlayer)
            (_unitNetwork.ShootingLogic as ShootingLogic)?.BeginWithServer();
        NoteSingleAttack();
    }

    /// <summary>Resets the random numbers to a seed that all sides know.</summary>
    public void SyncRandom()
    {
        Random ??= new UnitRandom(_randomConfig);
        _seededFor = (BehaviourState, UnitConfig);
        Random.Sync(float.IsFinite(Health) ? (int)Math.Clamp(Health, 0, _randomConfig.Max) : 0);
    }

    protected override void WhenServerStarts() => StartNetwork();

    protected override void WhenClientStarts()
    {
        if (!IsClientOnly)
            return;
        // Values that are sent after the config were still missing when it arrived.
        SharedInit();
        SyncRandom();
        StartNetwork();
    }

    protected override void WhenChangesAreRead()
    {
        // Not earlier: the seed is the health, which arrives together with the change.
        if (_seededFor != (BehaviourState, UnitConfig))
            SyncRandom();
    }

    protected override void WhenServerStops() => _isNetworkInitialized = false;

    protected override void WhenClientStops()
    {
        if (!IsClientOnly)
            return;
        SharedDeinit();
        _isNetworkInitialized = false;
    }

    protected override void WhenDestroyed()
    {
        _propertiesProvider?.Dispose();
        Unsubscribe();
    }

    private void StartNetwork()
    {
        if (_isNetworkInitialized)
            return;
        _isNetworkInitialized = true;
        if (_isUnitInitialized)
            Initialized?.Invoke(this);
    }

    private void SharedInit()
    {
        _propertiesProvider?.Dispose();
        _propertiesProvider = null;
        if (UnitConfig is not { } config)
            return;
        _propertiesProvider = _providerFactory.Create(config, _unitNetwork.PropertyModifications, HeroLevel, _equipments);
        if (!ViewConfig.Exists())
            CreateBody(config);
        // On a client the config arrives before the type.
        ViewConfig!.Init(UnitType);
        _deadBody!.Tag = ViewConfig.Body.SceneObject.Tag;
        if (_isUnitInitialized)
            return;
        _isUnitInitialized = true;
        if (_isNetworkInitialized)
            Initialized?.Invoke(this);
        _healthState.HealthChanged += OnHealthChanged;
        _healthState.MaxHealthChanged += OnMaxHealthChanged;
    }

    private void SharedDeinit()
    {
        Deinitializing?.Invoke(this);
        ViewConfig?.SceneObject.Destroy();
        ViewConfig = null;
        _deadBody.Destroy();
        _deadBody = null;
        _isUnitInitialized = false;
        Unsubscribe();
    }

    private void Unsubscribe()
    {
        _healthState.HealthChanged -= OnHealthChanged;
        _healthState.MaxHealthChanged -= OnMaxHealthChanged;
    }

    private void CreateBody(UnitConfig config)
    {
        ViewConfig = World.Copy(config.ViewConfig, Transform);
        _deadBody = World.Copy(ViewConfig.Body.SceneObject, Transform);
        _deadBody.Layer = ViewConfig.DeadBodyLayer;
        _deadBody.Active = false;
    }

    private bool NoteSingleAttack()
    {
        if (World.Clock.Now < _lastSingleAttackFixedTime + AttackEcho)
            return false;
        _lastSingleAttackFixedTime = World.Clock.Now;
        SingleAttacked?.Invoke();
        return true;
    }

    private void OnEnergyChanged(float old, float now)
    {
        var diff = now - old;
        if (diff.Near(0))
            return;
        EnergyChanged?.Invoke(diff);
        if (IsEnergyFull)
            EnergyFilled?.Invoke();
        if (now.Near(0))
            EnergyReset?.Invoke();
    }

    private void OnExpChanged(int old, int now) => ExpChanged?.Invoke(now - old);

    private void OnTargetChanged(NetObject? old, NetObject? now) => TargetChanged?.Invoke(now);

    private void OnPatronsCountChanged(int old, int now)
    {
        (_reloaded, _reloadsSince) = (0, World.Clock.Now);
        PatronsCountChanged?.Invoke();
    }

    private void OnIsInvincibleChanged(bool old, bool now) => IsInvincibleChanged?.Invoke();

    private void OnIsCapturedChanged(int old, int now)
    {
        if ((old > 0) != (now > 0))
            IsCapturedChanged?.Invoke();
    }

    private void OnBehaviourStateChanged(BehaviourState old, BehaviourState now)
    {
        if (World.Network.ServerActive)
            SyncRandom();
        if (old == BehaviourState.Reload)
            _reloaded += World.Clock.Now - _reloadsSince;
        _reloadsSince = World.Clock.Now;
        BehaviourStateChanged?.Invoke();
    }

    private void OnHealthChanged(float old, float now)
    {
        HealthChanged?.Invoke(now - old);
        if (old > 0 && now.Near(0))
        {
            Died?.Invoke(this);
            // Clients are notified by the number itself.
            if (World.Network.ServerActive)
                _deathsCounter.Value++;
        }

        if (now > 0 && old.Near(0))
            Raised?.Invoke(this);
        TrySwitchToNextPhase();
    }

    private void OnMaxHealthChanged(float old, float now)
    {
        if (World.Network.ServerActive && UnitConfig is { } config)
            _healthState.PhasesMaxHealth = UnitPhases.MaxHealth(_firstPhase ?? config, now / config.Health);
        MaxHealthChanged?.Invoke(now - old);
    }

    /// <summary>
    /// Only on the server: a client that changed its config first would see no change in the server's value, and keep
    /// the old view.
    /// </summary>
    private void TrySwitchToNextPhase()
    {
        if (World.Network.ServerActive && UnitConfig?.UnitPhaseConfig is { } phase
            && Health / MaxHealth <= phase.ApplyConditions.CurrentHealthRatio)
        {
            UnitConfig = phase.UnitConfig;
            if (phase.ApplyActions.InitEnergy)
                Energy = MaxEnergy * phase.ApplyActions.InitialEnergyRatio;
        }
    }

    private void OnUnitConfigChanged(UnitConfig? old, UnitConfig? now)
    {
        if (old == now)
            return;
        if (old?.UnitPhaseConfig?.UnitConfig != now)
            _firstPhase = now;
        SharedInit();
        if (World.Network.ServerActive && _propertiesProvider is { } properties)
        {
            PatronsCount = MaxPatrons;
            _healthState.Init(properties.Health);
            SyncRandom();
            _staminaState.Init(properties.Stamina);
        }

        UnitConfigChanged?.Invoke(old, now);
    }
}
