/*
 * Shows a backlight while a spawner runs, and a growing ring for each wave. The server's methods
 * show the effect on the spot and then make the matching Rpc call, which shows it only on a pure
 * client, so a host doesn't play it twice. Durations travel as seconds. The backlight goes out
 * through a timer and the ring through the end of its tween, unless a finish or a new start comes
 * first.
 */
namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Shows the rings of a unit. A host gets its events from the server's side.</summary>
public sealed class WaveSpawnerView : NetComponent, IWaveSpawnerViewInvoker
{
    private const float BacklightScale = 0.6f;

    private int _currentWaveIndex;
    private Tween? _twWave;
    private CancellationTokenSource? _ctsBacklight;

    [field: Authored] public ParticleSystemEmitter Backlight { get; private set; } = null!;

    /// <summary>Grows to the size of the wave.</summary>
    [field: Authored] public ParticleSystemEmitter Wave { get; private set; } = null!;

    [field: Authored] public SceneEvent<float, TimeSpan> Started { get; private set; } = new();
    [field: Authored] public SceneEvent Finished { get; private set; } = new();
    [field: Authored] public SceneEvent<int, float, TimeSpan> WaveStarted { get; private set; } = new();
    [field: Authored] public SceneEvent<int> WaveFinished { get; private set; } = new();

    public void StartSpawner(float radius, TimeSpan duration)
    {
        if (!CheckServer())
            return;
        ShowStart(radius, duration);
        RpcStartSpawner(radius, (float)duration.TotalSeconds);
    }

    public void FinishSpawner()
    {
        if (!CheckServer())
            return;
        ShowFinish();
        RpcFinishSpawner();
    }

    public void StartWave(int index, float radius, TimeSpan duration)
    {
        if (!CheckServer())
            return;
        ShowWave(index, radius, duration);
        RpcStartWave(index, radius, (float)duration.TotalSeconds);
    }

    public void FinishWave(int index)
    {
        if (!CheckServer())
            return;
        ShowWaveEnd(index);
        RpcFinishWave(index);
    }

    [ClientCall]
    public void RpcStartSpawner(float radius, float seconds)
    {
        // If Relay returns true, nothing is shown here. Otherwise IsClientOnly keeps out a host,
        // which has already run ShowStart in StartSpawner.
        if (!Relay(radius, seconds) && IsClientOnly)
            ShowStart(radius, seconds.ToTimeSpan());
    }

    [ClientCall]
    public void RpcFinishSpawner()
    {
        if (!Relay() && IsClientOnly)
            ShowFinish();
    }

    [ClientCall]
    public void RpcStartWave(int index, float radius, float seconds)
    {
        if (!Relay(index, radius, seconds) && IsClientOnly)
            ShowWave(index, radius, seconds.ToTimeSpan());
    }

    [ClientCall]
    public void RpcFinishWave(int index)
    {
        if (!Relay(index) && IsClientOnly)
            ShowWaveEnd(index);
    }

    protected override void WhenDestroyed()
    {
        // The timer and the tween must not call back into a view that is gone.
        HideBacklight();
        StopWave();
    }

    private void ShowStart(float radius, TimeSpan duration)
    {
        // Cancels the timer of an earlier start, which would otherwise put out the new backlight
        // too soon.
        HideBacklight();
        Backlight.Play();
        // A radius of 5 gives a scale of 3.
        Backlight.Transform.LocalScale = new(radius * BacklightScale);
        _ctsBacklight = this.After((float)duration.TotalSeconds, HideBacklight);
        Started.Invoke(radius, duration);
    }

    private void ShowFinish()
    {
        HideBacklight();
        Finished.Invoke();
    }

    private void ShowWave(int index, float radius, TimeSpan duration)
    {
        // The earlier tween has to go first, or two tweens would scale the same ring, and the end
        // of the old one would stop the new one.
        StopWave();
        Wave.Play();
        Wave.Transform.LocalScale = Vector3.Zero;
        _twWave = Wave.Transform.ScaleTo(radius, duration.TotalSeconds).OnEnd(StopWave);
        _currentWaveIndex = index;
        WaveStarted.Invoke(index, radius, duration);
    }

    private void ShowWaveEnd(int index)
    {
        // The end of a wave that is no longer the current one is ignored: while wave 2 shows, the
        // end of wave 1 neither stops the ring nor raises WaveFinished.
        if (index != _currentWaveIndex)
            return;
        StopWave();
        WaveFinished.Invoke(index);
    }

    private void HideBacklight()
    {
        Backlight.Stop();
        _ctsBacklight?.Cancel();
        _ctsBacklight = null;
    }

    /// <summary>
    /// Also runs when the tween ends by itself, and before any wave was shown, when there is no
    /// tween yet.
    /// </summary>
    private void StopWave()
    {
        Wave.Stop();
        _twWave?.Kill();
        _twWave = null;
    }
}
