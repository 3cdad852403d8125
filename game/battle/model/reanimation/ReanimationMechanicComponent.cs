namespace Vortane.Core.Battle.Shared.Unit.Reanimation;

/// <summary>
/// How a downed hero is helped up. It is enabled while the hero is down: the progress grows while friends stand near
/// and shrinks while none does. It runs on every side; when it ends on the server, the hero gets up.
/// </summary>
public sealed class ReanimationMechanicComponent : Component, IReanimationMechanic
{
    /// <summary>
    /// The largest difference to the server's progress, for each friend who helps. A machine that stood still for a moment has
    /// counted nothing meanwhile; a smaller one is only the time that the news take, even after a lost packet.
    /// </summary>
    private const float LargestDifference = 0.15f;

    [Authored] private Transform _pointerPoint = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private ReanimationAreaComponent _areaComponent = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private ReanimationProgressComponent _progress = null!;

    /// <summary>Shown while the hero is down.</summary>
    [Authored] private SceneObject?[] _objectsForMechanic = [];

    /// <summary>Shown while a friend helps.</summary>
    [Authored] private SceneObject?[] _activeAreaObjects = [];

    /// <summary>Shown while no friend helps.</summary>
    [Authored] private SceneObject?[] _inactiveAreaObjects = [];

    [Authored, Fill(From.Own | From.Children, inactive: true)] private UnitReanimationState _state = null!;

    private readonly Subscriptions _subscriptions = new();
    private ReanimationSettings _settings = null!;

    [field: Authored] public SceneEvent Completed { get; private set; } = new();
    [field: Authored] public SceneEvent Restored { get; private set; } = new();
    [field: Authored] public SceneEvent Activated { get; private set; } = new();
    [field: Authored] public SceneEvent Deactivated { get; private set; } = new();

    public bool IsActive => _areaComponent.AreaVisitorsCount > 0 || _state.IsSelfReanimation;

    public Transform PointerPoint => _pointerPoint;

    public IAreaOfInterest AreaOfInterest => _areaComponent;

    public IProgress Progress => _progress;

    [Inject]
    public void ComponentConstructor(ReanimationSettings settings)
    {
        _settings = settings;
        _areaComponent.SetRadius(settings.AreaRadius);
    }

    public void SetSelfReanimation() => _state.IsSelfReanimation = true;

    protected override void OnEnabled()
    {
        _subscriptions.Dispose();
        _progress.Reset();
        _progress.Ratio = _state.Progress;
        if (_state.IsServer)
            _subscriptions.Add<Action>(() => _state.Progress = _progress.Ratio, on => _progress.Changed += on, off => _progress.Changed -= off);
        else
            _subscriptions.Add<Action>(FollowServer, on => _state.ProgressReceived += on, off => _state.ProgressReceived -= off);
        _subscriptions.Add<Action>(OnCompleted, on => _progress.Completed += on, off => _progress.Completed -= off);
        _subscriptions.Add<Action>(Restored.Invoke, on => _progress.Restored += on, off => _progress.Restored -= off);
        _subscriptions.Add<Action>(OnSelfReanimationChanged, on => _state.SelfReanimationChanged += on, off => _state.SelfReanimationChanged -= off);
        _subscriptions.Add(_areaComponent.VisitorRegistered, _ => UpdateActivity());
        _subscriptions.Add(_areaComponent.VisitorUnregistered, _ => UpdateActivity());
        _areaComponent.Enable();
        SetActive(_objectsForMechanic, true);
        UpdateActivity();
    }

    protected override void OnDisabled()
    {
        _subscriptions.Dispose();
        // A hero who is healed while getting up alone never reaches the end of it, so the flag is reset here.
        if (_state.IsServer && _state.IsSelfReanimation)
            _state.IsSelfReanimation = false;
        if (_state.IsServer)
            _state.Progress = 0;
        _areaComponent.Disable();
        _progress.StopProgress();
        SetActive(_objectsForMechanic, false);
        SetActive(_activeAreaObjects, false);
        SetActive(_inactiveAreaObjects, false);
    }

    private static void SetActive(SceneObject?[] objects, bool active)
    {
        foreach (var shown in objects)
        {
            if (shown.Exists())
                shown.Active = active;
        }
    }

    private void FollowServer()
    {
        if (Math.Abs(_progress.Ratio - _state.Progress) > LargestDifference * Math.Max(_areaComponent.AreaVisitorsCount, 1))
            _progress.Ratio = _state.Progress;
    }

    private void OnCompleted()
    {
        if (_state.IsServer)
            _state.IsSelfReanimation = false;
        Completed.Invoke();
    }

    private void OnSelfReanimationChanged()
    {
        if (_state.IsSelfReanimation)
            UpdateActivity();
    }

    private void UpdateActivity()
    {
        var isActive = IsActive;
        SetActive(_activeAreaObjects, isActive);
        SetActive(_inactiveAreaObjects, !isActive);
        if (isActive)
        {
            var bySelf = _state.IsSelfReanimation ? _settings.IncreaseProgressSpeedBySelf : 0;
            _progress.StartIncreasingProgress(bySelf + _settings.IncreaseProgressSpeedPerUnit * _areaComponent.AreaVisitorsCount);
            Activated.Invoke();
        }
        else
        {
            _progress.StartDecreasingProgress(_settings.DecreaseProgressSpeed);
            Deactivated.Invoke();
        }
    }
}
