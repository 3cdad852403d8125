namespace Vortane.Core.UI;

/// <summary>Checks every few seconds whether a button should gleam.</summary>
public abstract class UIButtonStrokeEffectController : SceneComponent, ITickableJob
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] protected UIButtonStrokeEffect Effect = null!;
    [Authored] private float _tickInterval = 6;

    private TickableJobService _jobService = null!;

    float ITickableJob.TickInterval => _tickInterval;

    [Inject]
    public void Constructor(TickableJobService jobService) => _jobService = jobService;

    void ITickableJob.Tick() => Tick();

    /// <summary>Plays the <see cref="Effect"/> if the button is worth pressing.</summary>
    protected abstract void Tick();

    protected override void WhenEnabled() => _jobService.RegisterJob(this);

    protected override void WhenDisabled() => _jobService.UnregisterJob(this);
}
