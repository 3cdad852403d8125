/*
 * Runs a series of waves round a host. StartEffect collects the units near the host and loops over
 * the waves; each waits half its duration, damages the units of one list, starts the spawners on
 * those of the other, and waits the other half. Those spawners are copies of this one, put on a
 * unit when it joins the second list and removed when it leaves or the effect ends. FinishEffect
 * undoes all this, whether the series is complete, the host's watch calls it, the spawner is
 * destroyed or a new start interrupts.
 */
namespace Vortane.Core.Battle.Server.Impact;

/// <summary>
/// Sends several waves out from its host. In the middle of each one it hurts the units that it finds, and makes others
/// send waves of their own.
/// </summary>
public sealed class WaveSpawner : SceneComponent, IWaveSpawner
{
    /// <summary>
    /// Both loops of WaveRoutine share this cache, so the first has to end before the second fills
    /// it again.
    /// </summary>
    private readonly ListCache<UnitNetwork> _targetsCache = new();

    [Authored] private WaveSpawnerConfig _config = null!;

    private WaveSpawnerFactory _factory = null!;
    private IDamageService _damageService = null!;
    private IReadOnlyObjectCollection<Collider, UnitNetwork> _units = null!;
    private ILogger<WaveSpawner> _logger = null!;
    private UnitNetwork? _host;
    private HostWatch? _hostWatch;
    private CancellationTokenSource? _cts;
    private IWaveSpawnerViewInvoker? _viewInvoker;
    private WaveTargetCollection? _targetCollection;

    public event Action? ConfigChanged;

    [field: Authored] public UnitFilterParams FilterToDamage { get; private set; } = new();
    [field: Authored] public UnitFilterParams FilterToDistribute { get; private set; } = new();
    [field: Authored, Fill(From.Own | From.Children, inactive: true)] public ObjectCatcher ObjectCatcher { get; private set; } = null!;

    [field: Authored] public SceneEvent<int> WaveStarted { get; private set; } = new();
    [field: Authored] public SceneEvent<int> WaveFinished { get; private set; } = new();
    [field: Authored] public SceneEvent Started { get; private set; } = new();
    [field: Authored] public SceneEvent Finished { get; private set; } = new();

    public int CurrentWaveIndex { get; private set; }

    public bool IsActive { get; private set; }

    /// <summary>
    /// The factory sets this on each new copy, and ConfigChanged then lets WaveRadiusCorrector take
    /// over the new radius.
    /// </summary>
    public WaveSpawnerConfig Config
    {
        get => _config;
        set
        {
            if (_config == value)
                return;
            _config = value;
            ConfigChanged?.Invoke();
        }
    }

    EntityType IEntity.Type => EntityType.WaveSpawner;
    SceneObject? ISceneObject.SceneObject => this.Exists() ? SceneObject : null;

    [Inject]
    public void ComponentConstructor(
        ITemplateFactory templateFactory, IServiceRoster serviceRoster, ILogger<WaveSpawner> logger, IReadOnlyObjectCollection<Collider, UnitNetwork> units)
    {
        (_logger, _units, _damageService) = (logger, units, serviceRoster.DamageService);
        // The factory gets this spawner as its template, so copies share its filters and differ by
        // the config they are given.
        _factory = new(logger, this, templateFactory);
    }

    public async Task StartEffect(UnitNetwork host)
    {
        if (IsActive)
            FinishEffect();
        _viewInvoker ??= host.GetBelow<IWaveSpawnerViewInvoker>(inactive: true);
        // Without a config for distributing, the second filter is left out, so no list exists for
        // it and OnAdded has no copies to create.
        _targetCollection = new(
            _logger, host, ObjectCatcher, FilterToDamage, Config.Wave.DistributingSpawnerConfig is null ? null : FilterToDistribute, _units);
        // Set before the loop below, because OnAdded reads the name of the host.
        _host = host;
        // Units listed while the collection was being constructed raised Added before anyone could
        // subscribe, so they are passed on by hand.
        foreach (var filter in _targetCollection.Keys.ToArray())
        {
            foreach (var unit in _targetCollection[filter].ToArray())
                OnAdded(filter, unit);
        }

        _targetCollection.Added += OnAdded;
        _targetCollection.Removed += OnRemoved;
        _hostWatch = new(host, FinishEffect);
        IsActive = true;
        Started.Invoke();
        _logger.LogInfo($"Started spawning for {host.SceneObject.Name}");
        _viewInvoker?.StartSpawner(Config.Wave.Radius, Config.Duration);
        _cts = new();
        await WaveLaunchingRoutine(_cts.Token);
        FinishEffect();
    }

    public void FinishEffect()
    {
        // The wave loop counts with this property, so the next start needs it back at 0.
        CurrentWaveIndex = 0;
        _cts?.Cancel();
        _cts = null;
        _hostWatch?.Dispose();
        _hostWatch = null;
        // The field is cleared before the clean-up, so a call that comes back into FinishEffect
        // meanwhile skips this block.
        if (_targetCollection is { } targets)
        {
            _targetCollection = null;
            // Taken off before the loop and Dispose, or units would be reported twice. The loop
            // also covers units that no longer match their filter, for which Dispose raises no
            // Removed.
            targets.Added -= OnAdded;
            targets.Removed -= OnRemoved;
            foreach (var filter in targets.Keys.ToArray())
            {
                foreach (var unit in targets[filter].ToArray())
                    OnRemoved(filter, unit);
            }

            targets.Dispose();
        }

        // A spawner that was never started, such as a copy whose unit left before the wave hit,
        // ends here without raising Finished.
        if (!IsActive)
            return;
        IsActive = false;
        Finished.Invoke();
        _viewInvoker?.FinishSpawner();
        _logger.LogInfo(_host.Exists() ? $"Finished spawning for {_host.SceneObject.Name}" : "Finished spawning");
    }

    protected override void WhenDestroyed() => FinishEffect();

    private async Task WaveLaunchingRoutine(CancellationToken token)
    {
        while (CurrentWaveIndex < Config.Count)
        {
            // The exception also leaves StartEffect, so its closing FinishEffect is not reached.
            // After a restart this matters: the old run would otherwise end the new one.
            token.ThrowIfCancellationRequested();
            var index = CurrentWaveIndex;
            WaveStarted.Invoke(index);
            _viewInvoker?.StartWave(index, Config.Wave.Radius, Config.Wave.Duration);
            _logger.LogInfo("Start wave iteration");
            await WaveRoutine(token);
            _logger.LogInfo("Finish wave iteration");
            WaveFinished.Invoke(index);
            _viewInvoker?.FinishWave(index);
            await Wait.Seconds(Config.Cooldown.TotalSeconds, token);
            CurrentWaveIndex++;
        }
    }

    private async Task WaveRoutine(CancellationToken token)
    {
        var wave = Config.Wave;
        var source = new DamageSourceDTO(wave.Damage, DamageType.Ability, wave.DamageUnitActions, breakShieldChance: 1);
        // The hit falls at half time: a radius of 10 at speed 5 lasts 2 seconds, so units are hurt
        // after 1. What counts is who is listed at that moment, not how far the ring has grown.
        await Wait.Seconds(wave.Duration.TotalSeconds / 2, token);
        foreach (var unit in Snapshot(FilterToDamage))
        {
            // Checked again for each unit, because the damage just dealt may have destroyed this
            // unit or the host, or ended the effect.
            if (token.IsCancellationRequested || !unit.Exists() || !_host.Exists())
                continue;
            _damageService.TakeDamage(source, _host, unit, Vector3.Zero);
            _logger.LogInfo($"Damaged by wave {wave.Damage} from {_host.SceneObject.Name} to {unit.SceneObject.Name}");
        }

        foreach (var unit in Snapshot(FilterToDistribute))
        {
            if (token.IsCancellationRequested || !unit.Exists() || !_host.Exists())
                continue;
            // Does nothing for a unit without a copy; OnAdded normally put one there when the unit
            // was listed.
            _factory.StartSpawner(unit);
            _logger.LogInfo($"Distributed by wave from {_host.SceneObject.Name} to {unit.SceneObject.Name}");
        }

        await Wait.Seconds(wave.Duration.TotalSeconds / 2, token);
    }

    /// <summary>Valid until the next call. A copy, because a unit that is hurt may leave the list.</summary>
    private ListCache<UnitNetwork> Snapshot(UnitFilterParams filter)
    {
        // Once FinishEffect has dropped the collection, this gives an empty list, and the loops
        // have nothing to do.
        _targetsCache.Cache(_targetCollection?[filter] ?? []);
        return _targetsCache;
    }

    private void OnAdded(UnitFilterParams filter, UnitNetwork unit)
    {
        // Only distributing needs something prepared on the unit; damage is dealt straight from
        // the list.
        if (filter != FilterToDistribute || !unit.Exists())
            return;
        _factory.CreateSpawner(unit, Config.Wave.DistributingSpawnerConfig!);
        _logger.LogInfo($"Start distributing from {_host!.SceneObject.Name} to {unit.SceneObject.Name}");
    }

    private void OnRemoved(UnitFilterParams filter, UnitNetwork unit)
    {
        if (filter != FilterToDistribute || !unit.Exists())
            return;
        _factory.RemoveSpawner(unit);
        // The effect may be ending because the host is gone, and then it has no name to log.
        if (_host.Exists())
            _logger.LogInfo($"Stop distributing from {_host.SceneObject.Name} to {unit.SceneObject.Name}");
    }
}
