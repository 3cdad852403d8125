/*
 * Joins the parts of one unit, forwards questions to them and runs their life cycle.
 * ComponentConstruct hands over the services first; then ServerInit or, on a pure client,
 * ClientInit leads to SharedInit, which arms the unit and frees its body. FixedStep drives input,
 * shooting and the AI once the state is initialised. Events of the state rebuild the abilities and
 * exchange the arms. Deinit undoes all this, both on return to the pool and on destruction, so a
 * pooled unit can go through the cycle again.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// A unit of a battle, a player's hero or a bot, on every side. It holds the parts of a unit together and offers them
/// through the interfaces that other code knows: something to hurt, to heal, to aim at. Each part documents what it
/// does.
/// <para>A host's client uses the server's object; only a pure client has one of its own.</para>
/// </summary>
public sealed class UnitNetwork
    : NetComponent, IAimTarget, IShooter, IDamageCaster, IPositioned, IRotated, IFxHolder, IPoolObject, IRespawnable, IExpReceiver, IExpSource,
        IEnergyCapsuleSource, IHpAutoRecoverable, IEnergyAutoRecoverable, IStaminaAutoRecoverable, IReanimated, IAiUnit, IAiTarget, IInvincible,
        ICaptured, IImpactSource, IImpactTarget, ILootSource, ILootCollector
{
    private readonly UnitCapabilities _capabilities;
    private readonly UnitArms _arms;
    private readonly LocalAimHelpers _aimHelpers;

    [Authored, Fill(From.Own)] private NetObject _netIdentity = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private UnitNetworkState _unitNetworkState = null!;
    [Authored, Fill(From.Own)] private UnitNetworkPropertyModifications _propertyModifications = null!;
    [Authored, Fill(From.Own)] private ImpactState _impactState = null!;
    [Authored, Fill(From.Own)] private UnitNetworkEffects _unitNetworkEffects = null!;
    [Authored, Fill(From.Own)] private UnitNetworkCards _unitNetworkCards = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private UnitActionState _unitActionState = null!;
    [Authored, Fill(From.Own)] private UnitNetworkInput _unitNetworkInput = null!;
    [Authored, Fill(From.Children, inactive: true)] private UnitCollectEnergyCapsule _unitCollectEnergyCapsule = null!;
    [Authored, Fill(From.Children, inactive: true)] private UnitCollectLoot _unitCollectLoot = null!;
    [Authored, Fill(From.Children, inactive: true)] private ReanimationMechanicComponent _reanimationMechanic = null!;
    [Authored, Fill(From.Own)] private UnitMovementController _unitMovement = null!;
    [Authored, Fill(From.Own)] private Body _physicsBody = null!;
    [Authored, Fill(From.Own)] private UnitViewSpawner _viewSpawner = null!;
    [Authored, Fill(From.Own)] private UnitNetworkEmotion _emotion = null!;
    [Authored, Fill(From.Children, inactive: true)] private LinkSpawnerView _linkSpawnerView = null!;
    [Authored] private UnitEmotionRoster? _unitEmotionRoster;

    /// <summary>
    /// These services come from ComponentConstruct and are unset until then, so members that read
    /// them, such as AimTargetFinder, need the injection first.
    /// </summary>
    private BattleComponentRoster _battleComponentRoster = null!;
    private IMissionConfig _missionConfig = null!;
    private SharedDependencies _sharedDependencies = null!;
    private ServerDependencies? _serverDependencies;
    /// <summary>
    /// Both controllers live from ServerInit to ServerDeinit, and the one for cards exists for bots
    /// alone.
    /// </summary>
    private UnitEffectsController? _serverEffectsController;
    private UnitCardsController? _serverCardsController;
    private BehaviourStateMachineHandler? _stateMachineHandler;

    /// <summary>
    /// The helpers are given the unit itself and not its parts, because the authored fields and the
    /// injected services may not be filled in yet at this point.
    /// </summary>
    public UnitNetwork()
    {
        _capabilities = new(this);
        _arms = new(this);
        _aimHelpers = new(this);
    }

    /// <summary>The unit has entered an area that has to be held.</summary>
    public event Action? OnCaughtArea;

    /// <summary>Its scene object is destroyed, and the unit has released everything.</summary>
    [field: Authored] public SceneEvent Destroyed { get; private set; } = new();

    // ---- the parts

    public NetObject Identity => _netIdentity;
    public UnitNetworkState UnitNetworkState => _unitNetworkState;
    public UnitNetworkPropertyModifications PropertyModifications => _propertyModifications;
    public ImpactState ImpactState => _impactState;
    public UnitNetworkEffects UnitNetworkEffects => _unitNetworkEffects;
    public UnitNetworkCards UnitNetworkCards => _unitNetworkCards;
    public UnitActionState UnitActionState => _unitActionState;
    public UnitNetworkInput UnitNetworkInput => _unitNetworkInput;
    public UnitCollectEnergyCapsule UnitCollectEnergyCapsule => _unitCollectEnergyCapsule;
    public UnitCollectLoot UnitCollectLoot => _unitCollectLoot;
    public ReanimationMechanicComponent ReanimationMechanic => _reanimationMechanic;
    public UnitMovementController UnitMovement => _unitMovement;
    public Body PhysicsBody => _physicsBody;
    public UnitViewSpawner ViewSpawner => _viewSpawner;
    public UnitNetworkEmotion Emotion => _emotion;
    public LinkSpawnerView LinkSpawnerView => _linkSpawnerView;

    /// <summary>Null if it has no emotions.</summary>
    public UnitEmotionRoster? UnitEmotionRoster => _unitEmotionRoster;

    /// <summary>Its abilities; null while the unit is in no battle.</summary>
    public ImpactModelRoster? ImpactRoster { get; private set; }

    /// <summary>Null for a unit without a range weapon.</summary>
    public UnitRangeAttackCaster? UnitRangeAttackCaster => _arms.Caster;

    /// <summary>
    /// Never null: without a gun, before SharedInit and after SharedDeinit it is an empty logic, so
    /// FixedStep can tick it unchecked.
    /// </summary>
    public IShootingLogic ShootingLogic => _arms.ShootingLogic;

    /// <summary>On the server; null while a player steers the unit.</summary>
    public UnitAI? ServerUnitAi { get; private set; }

    /// <summary>
    /// Follows from whether an AI object exists. That object is set just on the server, so on a
    /// pure client this says nothing about who steers the unit.
    /// </summary>
    public bool ControlledByAI => ServerUnitAi is not null;

    public AimTargetFinder AimTargetFinder => _sharedDependencies.AimTargetFinder;
    public AimTargetColliderCollection AimTargetCollection => _sharedDependencies.AimTargetColliderCollection;

    // ---- what it is, where it is, what it has

    public BattleUnitType UnitType => _unitNetworkState.UnitType;
    /// <summary>
    /// Reads the transform without a check, so the unit must still exist; the IPositioned version
    /// below gives zero for a destroyed one.
    /// </summary>
    public Vector3 Position => Transform.Position;
    public Vector3 ForwardAxis => Transform.Forward;
    public BehaviourState CurrentBehaviourState => _unitNetworkState.BehaviourState;
    public bool CurrentBehaviourStateAllowMove => _capabilities.StateAllowsMove;
    public UnitActionTypes CurrentUnitActionType => _unitActionState.CurrentActionType;
    public IRangeWeapon? RangeWeapon => _unitNetworkState.RangeWeapon;
    public IMeleeWeapon? MeleeWeapon => _unitNetworkState.MeleeWeapon;

    /// <summary>The weapon that it uses right now.</summary>
    public IWeapon? CurrentWeapon => CurrentBehaviourState == BehaviourState.MeleeAttack ? MeleeWeapon : RangeWeapon;

    /// <summary>Its view on this client.</summary>
    public BattleUnitView? View => _viewSpawner.View;

    public Transform? FxContainer => View.OrNull()?.FxContainer;
    public Transform? WorldFxContainer => View.OrNull()?.Transform;

    /// <summary>
    /// Is null while the state has no view config. The members built on it then answer with null, a
    /// radius of 0 or the zero vector instead of failing.
    /// </summary>
    private UnitViewConfig? ViewConfig => _unitNetworkState.ViewConfig.OrNull();

    /// <summary>The collider that bullets and searches hit.</summary>
    public Collider? AimTarget => ViewConfig?.AimTarget;

    /// <summary>The collider for other bodies and walls.</summary>
    public CapsuleCollider? Body => ViewConfig?.Body;

    public float BodyRadius => Body?.Radius ?? 0;
    /// <summary>
    /// Zero can mean that there is no view config yet, and not a point at the world's origin.
    /// </summary>
    public Vector3 FocusPoint => ViewConfig?.FocusPoint ?? Vector3.Zero;
    public Vector3 ShootPoint => ViewConfig?.ShootPoint.Position ?? Vector3.Zero;
    /// <summary>
    /// Existence is tested first, so that the state of a destroyed unit is not read. Callers may
    /// therefore ask this of a unit that is already gone.
    /// </summary>
    public bool IsDestroyedOrDead => !this.Exists() || _unitNetworkState.IsDead;

    /// <summary>
    /// Zones set by an effect replace those of the config. With neither there is no sensible
    /// answer, so it throws instead of returning null.
    /// </summary>
    public DamageZonesConfig DamageZonesConfig =>
        _unitNetworkEffects.Params.DamageZonesConfig ?? (_unitNetworkState.UnitConfig ?? throw NoConfig()).ViewConfig.DamageZones;

    // ---- what it may do at this moment

    public bool CanMove => _capabilities.CanMove;
    public bool CanRotate => _capabilities.CanRotate;
    public bool CanRangeAttack => _capabilities.CanRangeAttack;
    public bool CanMeleeAttack => _capabilities.CanMeleeAttack;
    public bool CanBeginReloading => _capabilities.CanBeginReloading;
    public bool NeedsReload => _capabilities.NeedsReload;
    public bool CanCollectEnergy => _capabilities.CanCollectEnergy;

    // ---- the interfaces that other code uses

    IAimTargetView? IAimTarget.View => View;
    bool IAimTarget.IsPriorityTarget => false;
    bool IAimTarget.CapturedByDirectAiming => false;
    /// <summary>
    /// Code that knows the unit by an interface may hold it longer than the unit lives, so this and
    /// the next two members check existence and fall back to null, zero or no rotation.
    /// </summary>
    SceneObject? ISceneObject.SceneObject => this.Exists() ? SceneObject : null;
    Vector3 IPositioned.Position => this.Exists() ? Position : Vector3.Zero;
    Quaternion IRotated.Rotation => this.Exists() ? Transform.Rotation : Quaternion.Identity;
    ImpactTargetType IImpactTarget.ImpactTargetType => ImpactTargetType.Unit;

    public float AttackMultiplier => _unitNetworkEffects.Params.AttackMultiplier;
    public bool PiercingBullets => _unitNetworkEffects.Params.PiercingBullets;
    public bool IgnoreEnemyDamageZone => _unitNetworkEffects.Params.IgnoreEnemyDamageZone;
    public bool DamageImmunity => _unitActionState.DamageImmunity;

    IDamageReceiverState IDamageReceiver.State => _unitNetworkState;
    IRespawnableState IRespawnable.State => _unitNetworkState;
    IExpReceiverState IExpReceiver.State => _unitNetworkState;
    IHealth IHealingReceiver.State => _unitNetworkState;
    IEnergyReceiverState IEnergyReceiver.State => _unitNetworkState;
    IHavingStaminaState IStaminaOwner.State => _unitNetworkState;
    IHealth IReanimated.State => _unitNetworkState;
    IInvincibleState IInvincible.State => _unitNetworkState;
    ICapturedState ICaptured.State => _unitNetworkState;

    /// <summary>
    /// A config from an effect replaces the unit's own as a whole; the two are not merged. The
    /// result is null when neither is there. Energy and stamina below follow the same rule.
    /// </summary>
    IHpAutoRecoveryConfig? IHpAutoRecoverable.Config =>
        _unitNetworkEffects.Params.HpAutoRecoveryConfig ?? _unitNetworkState.PropertiesProvider?.HpAutoRecovery;

    IEnergyAutoRecoveryConfig? IEnergyAutoRecoverable.Config =>
        _unitNetworkEffects.Params.EnergyAutoRecoveryConfig ?? _unitNetworkState.PropertiesProvider?.EnergyAutoRecovery;

    IStaminaAutoRecoveryConfig? IStaminaAutoRecoverable.Config =>
        _unitNetworkEffects.Params.StaminaAutoRecoveryConfig ?? _unitNetworkState.PropertiesProvider?.StaminaAutoRecovery;

    /// <summary>
    /// Disabling wins over any multiplier: with accumulation disabled and a multiplier of 1.5 the
    /// result is 0, not 1.5.
    /// </summary>
    float IEnergyAutoRecoverable.RecoveryMultiplier =>
        _unitNetworkEffects.Params.DisableEnergyAccumulation ? 0 : _unitNetworkEffects.Params.EnergyAccumulationMultiplier;

    /// <summary>
    /// Without a config or rewards, the members below report 0 experience, no capsule, radius 0 and
    /// no loot.
    /// </summary>
    private DeathRewards? DeathRewards => _unitNetworkState.UnitConfig?.DeathRewards;

    public int ExpReward => DeathRewards?.Exp ?? 0;
    public EnergyCapsuleConfig? EnergyCapsuleForDeath => DeathRewards?.EnergyCapsule;
    float ILootSource.SpawnRadius => DeathRewards?.SpawnRadius ?? 0;
    RewardSourceConfig? ILootSource.Rewards => DeathRewards?.RewardSource;

    // ---- beginning and end

    /// <param name="serverDependencies">Null on a pure client.</param>
    [Inject]
    public void ComponentConstruct(
        ServerDependencies? serverDependencies, SharedDependencies sharedDependencies, BattleComponentRoster battleComponentRoster,
        IMissionConfig missionConfig)
    {
        // Just stores the services. The state is not initialised here, so nothing that depends on
        // the unit's config may be done yet.
        _serverDependencies = serverDependencies;
        _sharedDependencies = sharedDependencies;
        _battleComponentRoster = battleComponentRoster;
        _missionConfig = missionConfig;
    }

    /// <summary>On the server, once for each new unit, before it is spawned.</summary>
    public void ServerInit(PawnCreationDto creationDto)
    {
        if (!CheckServer())
            return;
        // An unknown type throws here, before the state, the cards or the controllers have been
        // touched.
        SceneObject.Tag = creationDto.Type switch
        {
            BattleUnitType.Player => BattleUnitTypeHelper.Player,
            BattleUnitType.Bot => BattleUnitTypeHelper.Bot,
            _ => throw new ArgumentOutOfRangeException(nameof(creationDto.Type), creationDto.Type, null),
        };
        // A battle mode that does not work with cards gives an empty list, so the cards part is
        // initialised in every mode.
        var baseCards = (_missionConfig.BattleMode as IModeWithCards)?.BaseCards.Select(card => new CardDto(card, 1)) ?? [];
        // The state must come first: the bot's cards below are looked up by its config and hero
        // level, and SharedInit reads its weapon and body mass.
        _unitNetworkState.Init(creationDto);
        _unitNetworkCards.ServerInit(baseCards, [], []);
        var server = _serverDependencies ?? throw new InvalidOperationException($"{this} was made without the server's services. Make it through the battle's container.");
        _serverEffectsController = new(
            this, _sharedDependencies.ServiceRoster.DamageService, _sharedDependencies.SimulationTime, _sharedDependencies.AimTargetNetIdCollection,
            server.UnitEffectStateFactory, server.UnitEffectModelFactory);
        // A bot gets a cards controller before its level's cards are used. A player's unit gets
        // the automatic reloading instead, since an AI decides about reloading for itself.
        if (creationDto.Type == BattleUnitType.Bot)
        {
            _serverCardsController = server.CardsControllerFactory.Create(this);
            ServerApplyBotCards();
        }
        else
            SceneObject.Add<UnitAutoReloadingActivator>().Init(this);

        // On a host this is the one call of SharedInit, because ClientInit skips it there.
        SharedInit();
    }

    /// <summary>On the server: applies the cards that a bot has at its level.</summary>
    public void ServerApplyBotCards()
    {
        // Besides a call off the server, a missing config, upgrade table or entry for the hero
        // level ends the method quietly, and the bot simply gets no cards.
        if (!CheckServer() || _unitNetworkState.UnitConfig?.UpgradeTable?.GetLevelData(_unitNetworkState.HeroLevel) is not { } level)
            return;
        foreach (var card in level.Cards)
            _unitNetworkCards.UseCard(new AvailableCardData(card.Config, card.Level), out _);
    }

    /// <summary>On the server: from now on only the AI steers the unit.</summary>
    public void ServerInitAI(UnitAIGroupVision unitAIGroupVision, IPositionProvider homePositionProvider)
    {
        if (CheckServer())
            ServerUnitAi = new(this, _sharedDependencies.ServiceRoster.DamageService, unitAIGroupVision, homePositionProvider);
    }

    /// <summary>On the server.</summary>
    public void ServerDeinitAI()
    {
        if (!CheckServer())
            return;
        // Once the AI is gone, ControlledByAI is false again, so a player's unit gets its
        // automatic reloading back.
        ServerUnitAi?.Dispose();
        ServerUnitAi = null;
    }

    /// <summary>
    /// Counterpart of ServerInit. The controllers are set to null after disposal, because a unit
    /// released to the pool may be destroyed later, and that second pass must not dispose them
    /// again.
    /// </summary>
    public void ServerDeinit()
    {
        if (!CheckServer())
            return;
        _serverEffectsController?.Dispose();
        _serverEffectsController = null;
        _serverCardsController?.Dispose();
        _serverCardsController = null;
        this.Get<UnitAutoReloadingActivator>().Destroy();
        ServerDeinitAI();
        SharedDeinit();
    }

    /// <summary>Called on a client, as soon as the unit is in the battle's collections.</summary>
    public void ClientInit()
    {
        if (!CheckClient())
            return;
        // On a host the server has already done the shared part on this same object; doing it here
        // too would arm the unit twice.
        if (IsClientOnly)
            SharedInit();
        // Aim helpers and emotions are for the unit of this machine's own player; for other units
        // the work ends here.
        if (!IsLocalPlayer)
            return;
        ClientAimHelperInit();
        _emotion.Initialize(this);
    }

    /// <summary>
    /// Mirrors ClientInit with the same two conditions, so what was set up there is what gets
    /// released here. A change to one needs the same change in the other.
    /// </summary>
    public void ClientDeinit()
    {
        if (!CheckClient())
            return;
        if (IsClientOnly)
            SharedDeinit();
        if (!IsLocalPlayer)
            return;
        ClientAimHelperDeinit();
        _emotion.Dispose();
    }

    /// <summary>On its player's client: lets the unit aim, shoot and strike by itself.</summary>
    public void ClientAimHelperInit()
    {
        if (CheckClient())
            _aimHelpers.Add(_sharedDependencies, _battleComponentRoster.SelectedUnitViewVFX);
    }

    public void ClientAimHelperDeinit()
    {
        if (CheckClient())
            _aimHelpers.Remove();
    }

    /// <summary>
    /// Runs once per side that owns the object. The state has to be initialised before, or the arms
    /// find no weapon and the mass becomes 0. On a pure client the effect factory passed on is
    /// null.
    /// </summary>
    public void SharedInit()
    {
        _arms.Take(_sharedDependencies, _serverDependencies?.UnitEffectStateFactory);
        _physicsBody.Mass = _unitNetworkState.UnitConfig?.BodyMass ?? 0;
        // Hands the body over to physics; since WhenCreated, or the last SharedDeinit, it has been
        // kinematic.
        _physicsBody.Kinematic = false;
    }

    /// <summary>
    /// Takes away what belongs to one stay in a battle and leaves the body kinematic, as
    /// WhenCreated did, so that a unit waiting in the pool is not moved by physics. Putting down
    /// the arms also drops their services, so a later config change no longer rearms the unit.
    /// </summary>
    public void SharedDeinit()
    {
        _arms.PutDown();
        _stateMachineHandler?.Dispose();
        _stateMachineHandler = null;
        ImpactRoster?.Dispose();
        ImpactRoster = null;
        _physicsBody.Mass = 0;
        _physicsBody.Kinematic = true;
    }

    /// <summary>On all sides that the unit is on. A server or client that has ended has released its units before.</summary>
    public void Deinit()
    {
        // On a host both halves run: ServerDeinit includes the shared part, and ClientDeinit then
        // leaves it out.
        if (IsServer && World.Network.ServerActive)
            ServerDeinit();
        if (IsClient && World.Network.ClientActive)
            ClientDeinit();
    }

    /// <summary>The unit takes over the handler from the code that made it.</summary>
    public void SetStateMachineHandler(BehaviourStateMachineHandler? stateHandler) => _stateMachineHandler = stateHandler;

    /// <summary>A unit that was returned to the pool in the middle of a leap still has its gravity off.</summary>
    void IPoolObject.OnGet() => _physicsBody.Gravity = true;

    void IPoolObject.OnRelease()
    {
        // The parts are reset while the arms, the abilities and the AI still exist; Deinit
        // releases those afterwards.
        foreach (var resettable in SceneObject.GetAll<IResettable>())
            resettable.Reset();
        Deinit();
    }

    // ---- what is done to it

    public DamageZone GetDamageZone(Vector3 hitPoint, float breakShieldChance)
    {
        var zones = DamageZonesConfig;
        // A hit point close to the world's origin counts as no known point, so no direction is
        // worked out from it and the default zone applies.
        if (hitPoint.Near(Vector3.Zero))
            return zones.DefaultZone;
        // The zone is looked up by the offset from the unit and by the way it faces, so the same
        // world point can fall into another zone after the unit turns.
        var zone = zones.GetDamageZone(hitPoint - Position, ForwardAxis);
        // The draw happens just for a shield. With a chance of 0.3, a draw of 0.2 breaks through
        // to the default zone and 0.5 leaves the shield; a chance of 0 never breaks it.
        return zone.IsShield && World.Random.Range(0f, 1f) < breakShieldChance ? zones.DefaultZone : zone;
    }

    public DamageZone GetDamageZone(float zoneMultiplier) => DamageZonesConfig.GetDamageZoneByMultiplier(zoneMultiplier);

    public float GetDamageMultiplier(DamageType damageType) => _unitNetworkState.UnitConfig?.GetDamageMultiplier(damageType) ?? 1;

    /// <summary>On the server: performs one of the unit's actions of that type, if it has any and can do it now.</summary>
    public void TryExecuteUnitAction(UnitActionTypes actionType, float dirByYRotation)
    {
        if (TryGetAction(actionType, out var action))
            _unitActionState.TryExecute(action, dirByYRotation);
    }

    /// <summary>
    /// On the server: plays the unit's reaction to a hit, turned to where the hit came from. A unit that is casting
    /// ignores small hits.
    /// </summary>
    public void TryExecuteUnitAction(UnitActionTypes actionType, Vector3 casterPosition)
    {
        // The "and" binds more tightly than the "or": a missing action always stops here, while a
        // non-fatal one stops just during a cast.
        if (!TryGetAction(actionType, out var action) || action.IsNotFatalDamage && _impactState.IsCastingAny)
            return;
        // The angle is measured about the vertical axis from the world's Z axis, not from where
        // the unit faces. A caster straight along positive Z gives 0 degrees.
        _unitActionState.TryExecute(action, Angles.Signed(Vector3.UnitZ, casterPosition - Position, Vector3.UnitY));
    }

    /// <summary>
    /// A dodging unit takes no effects except buffs. Death is checked twice because the state's
    /// death flag and the behaviour state are separate values.
    /// </summary>
    public bool CanReceiveUnitEffect(UnitEffectConfig config) =>
        !IsDestroyedOrDead
        && CurrentBehaviourState != BehaviourState.Dead
        && (config.IsBuff || CurrentUnitActionType != UnitActionTypes.Dodge);

    public bool HasUnitEffect(UnitEffectState effect) => _unitNetworkEffects.Contains(effect) || _unitNetworkEffects.IsGiven(effect);

    public bool TryGetUnitEffect(UnitEffectConfig config, [NotNullWhen(true)] out UnitEffectState? state) => _unitNetworkEffects.TryGetState(config, out state);

    public void ServerAddUnitEffect(UnitEffectState effect)
    {
        if (CheckServer())
            _unitNetworkEffects.ServerAdd(effect);
    }

    public void ServerRemoveUnitEffect(UnitEffectState effect)
    {
        if (CheckServer())
            _unitNetworkEffects.ServerRemove(effect);
    }

    public void ServerRemoveUnitEffects(UnitEffectTypes effectType)
    {
        if (CheckServer())
            _unitNetworkEffects.RemoveEffectsOfType(effectType);
    }

    public bool IsFriendly(UnitNetwork sourceUnit) => ShootingHelper.IsFriendly(this, sourceUnit);

    /// <summary>
    /// An event can be raised just by the class that declares it, so the code that notices the
    /// captured area calls this.
    /// </summary>
    public void InvokeOnCaughtArea() => OnCaughtArea?.Invoke();

    // ---- life

    protected override void WhenCreated()
    {
        // Keeps physics off the body until SharedInit has given it a mass.
        _physicsBody.Kinematic = true;
        // These subscriptions last as long as the object, not one stay in a battle: Deinit leaves
        // them alone, so a unit taken from the pool again still hears its state.
        _unitNetworkState.Initialized += OnInitialized;
        _unitNetworkState.UnitConfigChanged += OnUnitConfigChanged;
    }

    protected override void FixedStep()
    {
        // Before the state is initialised there is no config or weapon to act on.
        if (!_unitNetworkState.IsInitialized)
            return;
        var step = World.Clock.FixedStep;
        // The order matters: input is handled first, then shooting advances, and the AI comes
        // last, after this step's input and shooting are done.
        _unitNetworkInput.DoEarlyActions();
        _unitNetworkInput.FollowTarget();
        ShootingLogic.Tick(step);
        if (IsServer && CurrentBehaviourState != BehaviourState.Dead)
            ServerUnitAi?.Update(step);
    }

    protected override void WhenDestroyed()
    {
        // Releases everything before the event goes out, as listeners to Destroyed are promised.
        // If the pool has already released the unit, this is a second pass.
        Deinit();
        _unitNetworkState.Initialized -= OnInitialized;
        _unitNetworkState.UnitConfigChanged -= OnUnitConfigChanged;
        Destroyed.Invoke();
    }

    private void OnInitialized(UnitNetworkState state) => TakeAbilities();

    /// <summary>
    /// The abilities are rebuilt with each new config, but the arms change just when a gun is
    /// gained or lost. Before SharedInit the arms hold no services, so the exchange does nothing
    /// and SharedInit arms the unit later.
    /// </summary>
    private void OnUnitConfigChanged(UnitConfig? old, UnitConfig? now)
    {
        TakeAbilities();
        _arms.Exchange();
    }

    private void TakeAbilities()
    {
        // The old abilities are disposed before new ones are made for the same unit. Without a
        // properties provider there are none, and ImpactRoster stays null.
        ImpactRoster?.Dispose();
        ImpactRoster = _unitNetworkState.PropertiesProvider is null ? null : new(this);
    }

    private bool TryGetAction(UnitActionTypes actionType, [NotNullWhen(true)] out UnitActionConfig? action)
    {
        // Set beforehand because without a config the call below is skipped and would leave the
        // action unassigned; comparing with true then turns the missing answer into false.
        action = null;
        return _unitNetworkState.UnitConfig?.UnitActionRoster.TryGetRandomAction(actionType, out action) == true;
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that the caller can throw inside an
    /// expression.
    /// </summary>
    private InvalidOperationException NoConfig() => new($"{this} has no config yet. Ask only for units that are in the battle.");
}
