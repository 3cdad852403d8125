/*
 * Turns units entering and leaving a catcher into capture points that the server counts. Init has
 * to supply the config before the radius, the rates or the required points are read. On the
 * server, each catch or loss starts the accumulation routine unless it is already running, and the
 * routine changes the points every frame until the area is captured. OnPointsChanged then raises
 * the events that views and other listeners rely on.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.SapperActivity;

/// <summary>
/// An area that is captured by standing in it: it gains points while a hero is inside and loses them while none is. The
/// server counts; units are noticed on every side.
/// </summary>
public sealed class CapturableArea : NetComponent
{
    private readonly SyncVar<float> _currentCapturePoints;

    [Authored, Fill(From.Own | From.Children)] private ObjectCatcher _catcher = null!;
    [Authored, Fill(From.Own | From.Children)] private SphereCollider _collider = null!;

    private IReadOnlyObjectCollection<Collider, UnitNetwork> _units = null!;
    private ICapturableAreaConfig? _config;
    private Routine? _capturePointAccRoutine;

    /// <summary>
    /// Created here because a field initialiser cannot refer to the instance method
    /// OnPointsChanged.
    /// </summary>
    public CapturableArea() => _currentCapturePoints = new(OnPointsChanged);

    [field: Authored] public SceneEvent<CapturableArea> Captured { get; private set; } = new();

    /// <summary>The old and the new points.</summary>
    [field: Authored] public SceneEvent<float, float> CurrentCapturePointsChanged { get; private set; } = new();

    [field: Authored] public SceneEvent InvaderCaught { get; private set; } = new();

    [field: Authored] public SceneEvent InvaderLost { get; private set; } = new();

    /// <summary>Used to find its config.</summary>
    [field: Authored] public string Id { get; private set; } = "";

    public float CurrentCapturePoints => _currentCapturePoints.Value;

    public float RequiredCapturePoints => _config!.RequiredCapturePoints;

    public float Radius => _config!.Radius;

    /// <summary>
    /// Counts colliders in the catcher, whether or not they belong to a known unit.
    /// </summary>
    public int InvadersCount => _catcher.Objects.Count;

    public bool IsInvaderCaught => InvadersCount > 0;

    public bool IsCaptured => CurrentCapturePoints >= RequiredCapturePoints;

    /// <summary>
    /// With rates of 5 and 3, an occupied area gains 5 points a second and an empty one loses 3.
    /// Math.Abs makes a decrease rate lower the points whichever sign it was authored with.
    /// </summary>
    private float PointAccumulationRate
    {
        get
        {
            var rate = _config!.GetCaptureRate(InvadersCount);
            return IsInvaderCaught ? rate.IncreaseRate : -Math.Abs(rate.DecreaseRate);
        }
    }

    [Inject]
    public void ComponentConstruct(IReadOnlyObjectCollection<Collider, UnitNetwork> units) => _units = units;

    /// <summary>On every side, before anything else.</summary>
    public void Init(ICapturableAreaConfig config)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(config, nameof(config));
        _config = config;
        _collider.Radius = config.Radius;
    }

    public void Enable()
    {
        // Without this return, enabling an area that is already on would drop the units inside it.
        if (_collider.SwitchedOn && _catcher.SwitchedOn)
            return;
        // Units that have left while it was disabled would still count as inside.
        _catcher.LoseAllObjects();
        _collider.SwitchedOn = _catcher.SwitchedOn = true;
    }

    /// <summary>The points are kept.</summary>
    public void Disable()
    {
        _collider.SwitchedOn = _catcher.SwitchedOn = false;
        // Stopping the routine freezes the points. Enable does not restart it: that takes the next
        // catch or loss.
        _capturePointAccRoutine?.Stop();
        _capturePointAccRoutine = null;
    }

    /// <summary>On the server.</summary>
    public void ResetProgress()
    {
        if (CheckServer())
            SetCurrentCapturePoints(0);
    }

    protected override void WhenStarted()
    {
        _catcher.Caught.Add(OnCaught);
        _catcher.Lost.Add(OnLost);
    }

    protected override void WhenDestroyed()
    {
        _catcher.Caught.Remove(OnCaught);
        _catcher.Lost.Remove(OnLost);
    }

    private void OnCaught(Collider invader)
    {
        // A collider without a known unit only skips the unit's own notice; it still raises the
        // event and starts the counting.
        if (_units.TryGet(invader, out var unit))
            unit.InvokeOnCaughtArea();
        InvaderCaught.Invoke();
        StartAccumulation();
    }

    private void OnLost(Collider invader)
    {
        InvaderLost.Invoke();
        StartAccumulation();
    }

    private void StartAccumulation()
    {
        // One routine is enough for any number of invaders, since it reads their count itself each
        // frame.
        if (IsServer && _collider.SwitchedOn && !IsCaptured && _capturePointAccRoutine is not { IsRunning: true })
            _capturePointAccRoutine = this.Run(AccumulatePoints);
    }

    /// <summary>
    /// Goes on when the area empties, lowering the points and then staying at zero, so new invaders
    /// are picked up without a restart. At a rate of 5 and a frame of 0.02 seconds each pass adds
    /// 0.1 points, so 100 points take about 20 seconds.
    /// </summary>
    private async Task AccumulatePoints(CancellationToken token)
    {
        while (!IsCaptured)
        {
            SetCurrentCapturePoints(CurrentCapturePoints + PointAccumulationRate * World.Clock.Delta);
            await Wait.NextFrame(token);
        }
    }

    /// <summary>
    /// The clamp makes the last step land exactly on the required value, where IsCaptured turns
    /// true: 99.95 plus 0.1 becomes 100.
    /// </summary>
    private void SetCurrentCapturePoints(float points) => _currentCapturePoints.Write(Math.Clamp(points, 0, RequiredCapturePoints), OnPointsChanged);

    private void OnPointsChanged(float old, float now)
    {
        CurrentCapturePointsChanged.Invoke(old, now);
        // A client that joins late gets the points before the config.
        if (_config is not null && IsCaptured)
            Captured.Invoke(this);
    }
}
