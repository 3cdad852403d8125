/*
 * Registers itself with the tick service while it is enabled, and passes the service's calls on to
 * the abstract Tick. The service has to be injected before the first enabling.
 */
namespace Vortane.Core.UI;

/// <summary>Checks regularly whether there is something new.</summary>
public abstract class UINotifierTickableController : UINotifierController, ITickableJob
{
    [Authored] private float _tickInterval = 1;

    protected TickableJobService TickService { get; private set; } = null!;

    public virtual float TickInterval => _tickInterval;

    [Inject]
    public void Constructor(TickableJobService tickService) => TickService = tickService;

    void ITickableJob.Tick() => Tick();

    /// <summary>Shows or hides the badge.</summary>
    protected abstract void Tick();

    protected override void WhenEnabled() => TickService.RegisterJob(this);

    protected override void WhenDisabled()
    {
        // Hides the badge. Without this call it would stay as it was, with no further tick to
        // correct it.
        base.WhenDisabled();
        TickService.UnregisterJob(this);
    }
}
