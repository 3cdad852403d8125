namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>
/// Carries out the status effects in a unit's list, and removes them when their time is over. It also gives the effects
/// of the unit's weapon to what it hits.
/// </summary>
public sealed class UnitEffectsController : IDisposable
{
    private readonly UnitNetwork _unitNetwork;
    private readonly SimulationTime _time;
    private readonly IDamageService _damageService;
    private readonly UnitEffectStateFactory _effectStateFactory;
    private readonly UnitEffectModelFactory _unitEffectModelFactory;
    private readonly IReadOnlyObjectCollection<uint, IAimTarget> _aimTargets;
    private readonly List<UnitEffectState> _removeList = [];

    /// <summary>One for each effect in the unit's list; usually there is none.</summary>
    private readonly List<UnitEffectModel> _models = [];

    public UnitEffectsController(
        UnitNetwork unitNetwork, IDamageService damageService, SimulationTime time, IReadOnlyObjectCollection<uint, IAimTarget> aimTargets,
        UnitEffectStateFactory effectStateFactory, UnitEffectModelFactory unitEffectModelFactory)
    {
        _unitNetwork = unitNetwork;
        _damageService = damageService;
        _time = time;
        _aimTargets = aimTargets;
        _effectStateFactory = effectStateFactory;
        _unitEffectModelFactory = unitEffectModelFactory;
        _time.OnUpdate += Tick;
        _damageService.Damaged += OnDamaged;
        _unitNetwork.UnitNetworkEffects.OnAdd += OnAddEffect;
        _unitNetwork.UnitNetworkEffects.OnRemove += OnRemoveEffect;
    }

    /// <summary>Gives an effect to the units that its config names.</summary>
    /// <param name="target">For configs that mean the unit that was hit.</param>
    public void Execute(UnitNetwork sourceUnit, UnitEffectConfig effectConfig, IUnitEffectReceiver? target)
    {
        if (!sourceUnit.Exists())
            return;
        switch (effectConfig.Target)
        {
            case UnitEffectTarget.Self:
                Add(sourceUnit);
                break;
            case UnitEffectTarget.EnemiesInRadius:
                AddInRadius(friends: false);
                break;
            case UnitEffectTarget.FriendsInRadius:
                AddInRadius(friends: true);
                break;
            case UnitEffectTarget.SelfAndFriendsInRadius:
                Add(sourceUnit);
                AddInRadius(friends: true);
                break;
            case UnitEffectTarget.Target when target is not null:
                Add(target);
                break;
        }

        // Each unit gets a state of its own: refreshing one must not make the others last longer.
        void Add(IUnitEffectReceiver receiver) => receiver.ServerAddUnitEffect(_effectStateFactory.Create(effectConfig, sourceUnit.Identity));

        void AddInRadius(bool friends)
        {
            foreach (var receiver in GetUnitsInRadius(sourceUnit, effectConfig))
            {
                if (receiver.IsFriendly(sourceUnit) == friends)
                    Add(receiver);
            }
        }
    }

    public void Dispose()
    {
        _time.OnUpdate -= Tick;
        _damageService.Damaged -= OnDamaged;
        _unitNetwork.UnitNetworkEffects.OnAdd -= OnAddEffect;
        _unitNetwork.UnitNetworkEffects.OnRemove -= OnRemoveEffect;
        while (_models is [.., var last])
            OnRemoveEffect(last.State);
    }

    /// <summary>A copy, because a unit that gets an effect may run a physics query itself.</summary>
    private static List<IUnitEffectReceiver> GetUnitsInRadius(UnitNetwork sourceUnit, UnitEffectConfig effectConfig)
    {
        var hits = PhysicHelper.HitResults;
        var count = sourceUnit.World.Physics.SweepAll(
            sourceUnit.Position, effectConfig.Radius, Vector3.UnitY, 0, hits, new LayerMask(1 << BattleLayers.Units));
        var receivers = new List<IUnitEffectReceiver>();
        for (var i = 0; i < count; i++)
        {
            if (hits[i].Collider.GetAbove<IUnitEffectReceiver>() is { } receiver && !receivers.Contains(receiver) && receiver.CanReceiveUnitEffect(effectConfig))
                receivers.Add(receiver);
        }

        return receivers;
    }

    private void OnAddEffect(UnitEffectState state)
    {
        var model = _unitEffectModelFactory.Create(state, _unitNetwork);
        _models.Add(model);
        // Started last, because the effect may end at once, such as fire that kills.
        model.Start();
        model.Tick(_time.Time);
    }

    private void OnRemoveEffect(UnitEffectState state)
    {
        var index = _models.FindIndex(model => model.State == state);
        if (index < 0)
        {
            _unitNetwork.World.Log.Warning("UnitEffectsController OnRemoveEffect state not contains in collection");
            return;
        }

        var removed = _models[index];
        _models.RemoveAt(index);
        removed.Dispose();
    }

    private void Tick(float deltaTime)
    {
        if (_models.Count == 0)
            return;
        for (var i = 0; i < _models.Count; i++)
            _models[i].Tick(_time.Time);
        RemoveDoneEffects();
    }

    private void RemoveDoneEffects()
    {
        foreach (var model in _models)
        {
            if (model.IsEffectDone)
                _removeList.Add(model.State);
        }

        if (_removeList.Count == 0)
            return;
        if (_unitNetwork.Exists())
        {
            foreach (var state in _removeList)
                _unitNetwork.UnitNetworkEffects.ServerEnd(state);
        }

        _removeList.Clear();
    }

    private void OnDamaged(DamageEventData data)
    {
        // Every unit gets the events of all hits. Damage that a unit does to itself, such as by burning, is no hit of
        // its weapon.
        if (!_unitNetwork.Exists() || data.CasterNetId != _unitNetwork.NetId || data.ReceiverNetId == data.CasterNetId)
            return;
        if (_unitNetwork.CurrentWeapon is not { UnitEffects.Length: > 0 } weapon || !_aimTargets.TryGet(data.ReceiverNetId, out var receiver))
            return;
        foreach (var effect in weapon.UnitEffects)
            Execute(_unitNetwork, effect, receiver);
    }
}
