namespace Vortane.Core.UI;

/// <summary>Counts down to the next point of energy. It is hidden when the energy is full.</summary>
public sealed class UIEnergyRecoveryTimer : SceneComponent, ITickableJob
{
    [Authored] private Text _timerText = null!;

    /// <summary>Shows the timer when it is pressed, which makes sense only while it runs.</summary>
    [Authored] private SceneComponent _clickCatcher = null!;

    [Authored] private AnimatedFader _fader = null!;

    public bool IsEnabled { get; private set; }

    float ITickableJob.TickInterval => 1;

    private EnergyModel EnergyModel { get; set; } = null!;
    private TickableJobService? TickableJobService { get; set; }

    [Inject]
    public void Construct(EnergyModel energyModel, TickableJobService tickableJobService)
    {
        (EnergyModel, TickableJobService) = (energyModel, tickableJobService);
        tickableJobService.RegisterJob(this);
        IsEnabled = _clickCatcher.SwitchedOn = _timerText.SceneObject.Active = energyModel.IsTimerActive;
        Tick();
    }

    void ITickableJob.Tick() => Tick();

    protected override void WhenDestroyed() => TickableJobService?.UnregisterJob(this);

    private void Tick()
    {
        if (EnergyModel.IsTimerActive)
            Show(EnergyModel.TimeUntilNextRestore);
        else
            Reset();
    }

    private void Show(TimeSpan left)
    {
        if (!IsEnabled)
        {
            IsEnabled = true;
            _clickCatcher.SwitchedOn = true;
            _timerText.SceneObject.Active = true;
        }

        _timerText.Content = left.ToString(@"hh\:mm\:ss");
    }

    private void Reset()
    {
        if (!IsEnabled)
        {
            // Only now, because it was still visible while it faded out. An empty text would keep its gap in the row.
            _timerText.SceneObject.Active = false;
            return;
        }

        IsEnabled = false;
        _clickCatcher.SwitchedOn = false;
        _fader.Fade();
    }
}
