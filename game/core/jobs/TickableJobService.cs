namespace Vortane.Infrastructure;

/// <summary>
/// Runs many small periodic jobs in one loop, such as those of widgets that update a countdown. A job first runs in the
/// next pass after its registration, then once in each interval. An unregistered job is only removed at the start of
/// the next pass. If it is registered again before that, as by a widget that is hidden and shown in the same frame, it
/// starts from the beginning.
/// </summary>
public class TickableJobService : IDisposable
{
    private readonly World _world;
    private readonly HashSet<ITickableJob> _jobsToRemove = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<ITickableJob, float> _jobs = new(ReferenceEqualityComparer.Instance);

    /// <summary>The jobs of the current pass, because others may be registered while it runs.</summary>
    private readonly List<ITickableJob> _pass = [];
    private CancellationTokenSource? _cts;

    public TickableJobService(World world)
    {
        _world = world;
        StartUpdateRoutine();
    }

    private Log Log => _world.Log;

    public void RegisterJob(ITickableJob job)
    {
        if (_jobsToRemove.Remove(job))
            _jobs[job] = 0;
        else if (!_jobs.TryAdd(job, 0))
            Log.Warning($"Job '{job.GetType().Name}' already registered");
    }

    public void UnregisterJob(ITickableJob job)
    {
        if (!_jobs.ContainsKey(job))
            Log.Warning($"Job '{job.GetType().Name}' not registered");
        else if (!_jobsToRemove.Add(job))
            Log.Warning($"Job '{job.GetType().Name}' already removed");
    }

    public void Dispose()
    {
        StopUpdateRoutine();
        _cts?.Dispose();
        _cts = null;
        GC.SuppressFinalize(this);
    }

    private void StartUpdateRoutine()
    {
        _cts = new CancellationTokenSource();
        UpdateRoutine(_cts.Token).Forget();
    }

    private void StopUpdateRoutine() => _cts?.Cancel();

    private async Task UpdateRoutine(CancellationToken token)
    {
        while (!token.IsCancellationRequested)
        {
            Tick();
            await Wait.NextFrame(token);
        }
    }

    private void Tick()
    {
        foreach (var job in _jobsToRemove)
            _jobs.Remove(job);
        _jobsToRemove.Clear();

        var delta = _world.Clock.Delta;
        _pass.AddRange(_jobs.Keys);
        foreach (var job in _pass)
        {
            var countdown = _jobs[job] - delta;
            _jobs[job] = countdown > 0 ? countdown : job.TickInterval;
            if (countdown <= 0)
                Run(job);
        }

        _pass.Clear();
    }

    private void Run(ITickableJob job)
    {
        try
        {
            job.Tick();
        }
        catch (Exception failure)
        {
            Log.Error($"An exception occured when trying to run job '{job.GetType().Name}'");
            Log.Exception(failure);
        }
    }
}
