namespace Vortane.Core.UI;

/// <summary>Asks every few seconds whether a button deserves a gleam.</summary>
public abstract class UIButtonStrokeEffectController : SceneComponent, ITickableJob
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] protected UIButtonStrokeEffect Effect = null!;
    [Authored] private float _tickInterval = 6;

    private TickableJobService _jobService = null!;

    float ITickableJob.TickInterval => _tickInterval;

    [Inject]
    public void Constructor(TickableJobService jobService) => _jobService = jobService;

    void ITickableJob.Tick() => Tick();

    /// <summary>Runs the <see cref="Effect"/> while there is something to press for.</summary>
    protected abstract void Tick();

    protected override void WhenEnabled() => _jobService.RegisterJob(this);

    protected override void WhenDisabled() => _jobService.UnregisterJob(this);
}
