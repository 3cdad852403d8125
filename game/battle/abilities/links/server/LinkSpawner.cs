/*
 * Each instance is one node of a tree. It finds units near its host through a LinkTargetCollection
 * and starts a child spawner on them with the DistributingConfig. All nodes share one master,
 * which is its own master. A node that starts or finishes calls the master's UpdateActualEffects,
 * which recounts the tree, picks a key and sends the effects for it down through the children.
 * ComponentConstructor must have run before StartEffect, and FinishEffect takes down a node with
 * its children.
 */
namespace Vortane.Core.Battle.Server.Impact;

/// <summary>
/// Links the units near its host and puts a spawner of its own on each of them, so that the links spread like a tree.
/// The root counts all units and gives them the effects for that number.
/// </summary>
public sealed class LinkSpawner : SceneComponent, IMasterLinkSpawner, IChildLinkSpawner
{
    /// <summary>
    /// The key while the links have not reached any entry of the config.
    /// </summary>
    private const int DefaultEffectKey = -1;

    /// <summary>
    /// Direct children by the unit that they sit on; deeper nodes are reached through them.
    /// </summary>
    private readonly Dictionary<UnitNetwork, LinkSpawner> _spawners = [];
    private readonly HashSet<UnitNetwork> _counted = [];

    [Authored] private LinkSpawnerConfig _config = null!;

    private LinkSpawnerFactory _factory = null!;
    private LinkEffectApplierFactory _effectApplierFactory = null!;
    private IReadOnlyObjectCollection<Collider, UnitNetwork> _units = null!;
    private ILogger<LinkSpawner> _logger = null!;
    private UnitNetwork? _host;
    private HostWatch? _hostWatch;
    private IMasterLinkSpawner? _mainSpawner;
    private ILinkSpawnerViewInvoker? _viewInvoker;
    private LinkTargetCollection? _targetCollection;
    private LinkEffectApplier? _effectApplier;
    private int _currentEffectKey = DefaultEffectKey;
    /// <summary>
    /// The frame of the last count. While it is the current frame, LinkRank on the root reuses
    /// _counted.
    /// </summary>
    private long _countedFrame = -1;

    /// <summary>
    /// Changes at the end of each effect, so that the wait for its duration notices it. Cancelling that wait instead
    /// would cost an exception each time.
    /// </summary>
    private int _run;

    public event Action? ConfigChanged;

    [field: Authored, Fill(From.Own | From.Children, inactive: true)] public ObjectCatcher ObjectCatcher { get; private set; } = null!;

    [field: Authored] public SceneEvent Started { get; private set; } = new();
    [field: Authored] public SceneEvent Finished { get; private set; } = new();

    public bool IsActive { get; private set; }

    public LinkSpawnerConfig Config
    {
        get => _config;
        // Assigning the same config raises no event; another one makes LinkRadiusCorrector update
        // the radius.
        set
        {
            if (_config == value)
                return;
            _config = value;
            ConfigChanged?.Invoke();
        }
    }

    public IEnumerable<UnitNetwork> LinkedUnits
    {
        get
        {
            CountLinks();
            return _counted;
        }
    }

    /// <summary>All spawners of the tree read it in every frame, so the root counts only once a frame.</summary>
    public int LinkRank => !ReferenceEquals(_mainSpawner, this) ? _mainSpawner?.LinkRank ?? 0 : _countedFrame == World.Clock.Frame ? _counted.Count : CountLinks();

    EntityType IEntity.Type => EntityType.LinkSpawner;
    SceneObject? ISceneObject.SceneObject => this.Exists() ? SceneObject : null;

    [Inject]
    public void ComponentConstructor(
        ITemplateFactory templateFactory, UnitEffectStateFactory effectStateFactory, ILogger<LinkSpawner> logger,
        IReadOnlyObjectCollection<Collider, UnitNetwork> units)
    {
        (_logger, _units) = (logger, units);
        // This spawner owns the factory for its children and disposes it in WhenDestroyed.
        _factory = new(this, templateFactory);
        _effectApplierFactory = new(effectStateFactory, logger);
    }

    /// <summary>
    /// Everything before the wait runs synchronously, so a caller that does not await it still gets
    /// back a started spawner.
    /// </summary>
    public async Task StartEffect(UnitNetwork host, IMasterLinkSpawner mainSpawner)
    {
        if (IsActive)
            FinishEffect();
        (_mainSpawner, _host) = (mainSpawner, host);
        _hostWatch = new(host, FinishEffect);
        // Kept for later runs on the same host, so ForgetHost must clear it before the spawner
        // moves to another unit.
        _viewInvoker ??= host.GetBelow<ILinkSpawnerViewInvoker>(inactive: true);
        _effectApplier = _effectApplierFactory.Create(host);
        LookForTargets(host, mainSpawner);
        IsActive = true;
        mainSpawner.UpdateActualEffects();
        _viewInvoker?.StartSpawner(Config.Radius, Config.Duration, this);
        Started.Invoke();
        _logger.LogInfo($"Started spawning for {host.SceneObject.Name}");
        // If this run holds 3 and is finished early, _run becomes 4. A restart then holds 4, and
        // the old wait wakes with 3 and leaves the new run alone.
        var run = _run;
        await Wait.Seconds(Config.Duration.TotalSeconds);
        if (run == _run)
            FinishEffect();
    }

    public void FinishEffect()
    {
        _run++;
        _hostWatch?.Dispose();
        _hostWatch = null;
        if (_targetCollection is { } targets)
        {
            _targetCollection = null;
            // The handlers come off before the children are finished, so a unit that is found
            // during the teardown gets no new spawner.
            targets.Added -= OnAdded;
            targets.Removed -= OnRemoved;
            foreach (var unit in targets.ToArray())
                OnRemoved(unit);
            targets.Dispose();
        }

        // A copy of the keys is needed because FinishSpawnerFor removes entries from the
        // dictionary.
        foreach (var unit in _spawners.Keys.ToArray())
            FinishSpawnerFor(unit);
        _spawners.Clear();
        _effectApplier?.Dispose();
        _effectApplier = null;
        if (!IsActive)
            return;
        // Cleared before the master recounts, so that CollectLinkedUnits takes nothing from this
        // node.
        IsActive = false;
        _mainSpawner?.UpdateActualEffects();
        _viewInvoker?.FinishSpawner();
        _logger.LogInfo(_host.Exists() ? $"Finished spawning for {_host.SceneObject.Name}" : "Finished spawning");
        Finished.Invoke();
    }

    void IMasterLinkSpawner.UpdateActualEffects()
    {
        // There is an applier only between start and finish, so a root that has finished ignores
        // calls from its children.
        if (_effectApplier is null)
            return;
        var key = CalcEffectKey(CountLinks());
        if (key == _currentEffectKey)
            return;
        _currentEffectKey = key;
        _logger.LogInfo($"Updated current effectKey to {key}");
        UpdateActualEffects(Config.Effects.TryGetValue(key, out var effects) ? effects : []);
    }

    public void UpdateActualEffects(IReadOnlyList<UnitEffectConfig> effects)
    {
        if (_effectApplier is null)
            return;
        _effectApplier.ReplaceEffects(effects);
        // The copy allows children to come or go while effects are being applied.
        foreach (var spawner in _spawners.Values.ToArray())
            spawner.UpdateActualEffects(effects);
    }

    /// <summary>Prepares a finished spawner for another host.</summary>
    public void ForgetHost()
    {
        (_host, _mainSpawner, _viewInvoker) = (null, null, null);
        _counted.Clear();
        ObjectCatcher.LoseAllObjects();
    }

    protected override void WhenDestroyed()
    {
        // Finishing returns the children through the factory, so the factory is disposed last.
        FinishEffect();
        _factory.Dispose();
    }

    private void LookForTargets(UnitNetwork host, IMasterLinkSpawner mainSpawner)
    {
        // A spawner that makes no links need not search, and most spawners of a tree are its leaves.
        var isLooking = Config.DistributingConfig is not null;
        // A catcher on the spawner's own scene object is left alone, as switching it off would
        // deactivate the spawner too.
        if (ObjectCatcher.SceneObject != SceneObject)
            ObjectCatcher.SceneObject.Active = isLooking;
        if (!isLooking)
            return;
        _targetCollection = new(_logger, host, () => mainSpawner.LinkedUnits, ObjectCatcher, Config.FilterParams, _units);
        // The loop takes the units that are already there; the handlers attached after it get
        // later changes.
        foreach (var unit in _targetCollection)
            OnAdded(unit);
        _targetCollection.Added += OnAdded;
        _targetCollection.Removed += OnRemoved;
    }

    private int CountLinks()
    {
        _counted.Clear();
        CollectLinkedUnits(_counted);
        _countedFrame = World.Clock.Frame;
        return _counted.Count;
    }

    /// <summary>
    /// All branches fill one set, so a unit reached twice counts once. A host with two children,
    /// one of which has a child of its own, gives 4.
    /// </summary>
    private void CollectLinkedUnits(HashSet<UnitNetwork> units)
    {
        if (!IsActive)
            return;
        if (_host.Exists())
            units.Add(_host);
        foreach (var (unit, spawner) in _spawners)
        {
            if (unit.Exists())
                units.Add(unit);
            spawner.CollectLinkedUnits(units);
        }
    }

    /// <summary>The highest number with effects of its own that the links have reached.</summary>
    private int CalcEffectKey(int rank)
    {
        // With entries for 2, 4 and 6, a rank of 5 gives 4. A rank of 1 leaves -1, which has no
        // entry, so the units get an empty list.
        var key = DefaultEffectKey;
        foreach (var count in Config.Effects.Keys)
        {
            if (count <= rank)
                key = Math.Max(key, count);
        }

        return key;
    }

    private void OnAdded(UnitNetwork unit)
    {
        // The config can be replaced during a run, so the distributing config is read again for
        // each unit.
        if (Config.DistributingConfig is not { } config || _mainSpawner is null || !unit.Exists())
            return;
        CreateSpawnerFor(unit, _mainSpawner, config);
        _logger.LogInfo($"Start distributing from {_host!.SceneObject.Name} to {unit.SceneObject.Name}");
    }

    private void OnRemoved(UnitNetwork unit)
    {
        // A unit that OnAdded has passed over has no spawner to finish.
        if (!_spawners.ContainsKey(unit))
            return;
        FinishSpawnerFor(unit);
        if (_host.Exists() && unit.Exists())
            _logger.LogInfo($"Stop distributing from {_host.SceneObject.Name} to {unit.SceneObject.Name}");
    }

    private void CreateSpawnerFor(UnitNetwork unit, IMasterLinkSpawner mainSpawner, LinkSpawnerConfig config)
    {
        var spawner = _factory.CreateSpawner(unit, config);
        // Stored before the start, because StartEffect makes the master recount and the new unit
        // must already be in the tree.
        _spawners[unit] = spawner;
        _logger.LogInfo($"Created spawner {config} for {unit.SceneObject.Name}");
        spawner.StartEffect(unit, mainSpawner).Forget();
        _viewInvoker?.SetLink(_host!.Identity, unit.Identity);
    }

    private void FinishSpawnerFor(UnitNetwork unit)
    {
        // The entry is removed before FinishEffect, whose recount would otherwise still include
        // this unit.
        if (!unit.Exists() || !_spawners.Remove(unit, out var spawner))
            return;
        var config = spawner.Config;
        spawner.FinishEffect();
        _factory.PutAway(spawner);
        _logger.LogInfo($"Removed spawner {config} for {unit.SceneObject.Name}");
        if (_host.Exists())
            _viewInvoker?.RemoveLink(_host.Identity, unit.Identity);
    }
}
