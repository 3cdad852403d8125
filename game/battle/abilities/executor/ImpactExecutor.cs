namespace Vortane.Core.Battle.Server.Impact;

/// <summary>
/// Runs one ability of one caster, each time it is cast, with all its effects at the same time. The cast lasts for its
/// own time, or until the effects are over; effects that last longer go on.
/// </summary>
public sealed class ImpactExecutor : IDisposable
{
    private readonly ITimer _timer;
    private readonly ImpactConfig _config;
    private readonly IReadOnlyDictionary<EffectData, EffectExecutor> _effectExecutors;

    public ImpactExecutor(ImpactConfig config, ITimer timer, IReadOnlyDictionary<EffectData, EffectExecutor> effectExecutors)
    {
        (_config, _timer, _effectExecutors) = (config, timer, effectExecutors);
        _timer.Started += OnStarted;
        _timer.Elapsed += OnElapsed;
        foreach (var executor in _effectExecutors.Values)
        {
            executor.EffectActivatedInPosition += OnEffectActivatedInPosition;
            executor.EffectAffectingInPosition += OnEffectAffectingInPosition;
            executor.EffectAffectingTarget += OnEffectAffectingTarget;
            executor.EffectAffectedTarget += OnEffectAffectedTarget;
        }
    }

    /// <summary>Each with the ability's identifier.</summary>
    public event Action<string>? CastStarted;
    public event Action<string>? CastFinished;
    public event Action<string>? Interrupted;

    /// <summary>Each with the ability's identifier, its effect's, and the place.</summary>
    public event Action<string, string, Vector3>? EffectActivatedInPosition;
    public event Action<string, string, Vector3>? EffectAffectingInPosition;
    public event Action<string, string, Vector3>? EffectAffectingTarget;
    public event Action<string, string, Vector3>? EffectAffectedTarget;

    public async Task ExecuteAsync()
    {
        if (!_config.WaitEffects)
        {
            StartTimer();
            await RunEffectsAsync();
            return;
        }

        OnStarted();
        try
        {
            await RunEffectsAsync();
        }
        catch (Exception failure) when (failure is not OperationCanceledException)
        {
            // Otherwise the cast would never end, and the unit could do nothing else any more.
            Interrupt();
            throw;
        }

        OnElapsed();
    }

    /// <summary>What has already happened stays, the rest is cancelled. The event is raised even if nothing runs.</summary>
    public void Interrupt()
    {
        _timer.Stop();
        foreach (var executor in _effectExecutors.Values)
            executor.Interrupt();
        Interrupted?.Invoke(_config.Id);
    }

    public void Dispose()
    {
        Interrupt();
        foreach (var executor in _effectExecutors.Values)
        {
            executor.EffectActivatedInPosition -= OnEffectActivatedInPosition;
            executor.EffectAffectingInPosition -= OnEffectAffectingInPosition;
            executor.EffectAffectingTarget -= OnEffectAffectingTarget;
            executor.EffectAffectedTarget -= OnEffectAffectedTarget;
        }

        _timer.Started -= OnStarted;
        _timer.Elapsed -= OnElapsed;
    }

    /// <summary>A timer without any time would report its end before its start, and the cast would never end.</summary>
    private void StartTimer()
    {
        if (_config.CastDuration > TimeSpan.Zero)
        {
            _timer.Start();
            return;
        }

        OnStarted();
        OnElapsed();
    }

    private Task RunEffectsAsync() => Wait.All([.. _config.Effects.Select(effect => _effectExecutors[effect].ExecuteAsync())]);

    private void OnStarted() => CastStarted?.Invoke(_config.Id);

    private void OnElapsed() => CastFinished?.Invoke(_config.Id);

    private void OnEffectActivatedInPosition(string effectId, Vector3 position) => EffectActivatedInPosition?.Invoke(_config.Id, effectId, position);

    private void OnEffectAffectingInPosition(string effectId, Vector3 position) => EffectAffectingInPosition?.Invoke(_config.Id, effectId, position);

    private void OnEffectAffectingTarget(string effectId, Vector3 position) => EffectAffectingTarget?.Invoke(_config.Id, effectId, position);

    private void OnEffectAffectedTarget(string effectId, Vector3 position) => EffectAffectedTarget?.Invoke(_config.Id, effectId, position);
}
