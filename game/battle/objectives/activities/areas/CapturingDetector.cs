namespace Vortane.Core.Battle.Shared.Activity.CapturableArea;

/// <summary>
/// Tells whether a catcher holds the required units. While it is enabled, it checks whenever one comes or goes.
/// </summary>
public class CapturingDetector : SceneComponent
{
    private IDetectionCondition _detectionCondition = new ObjectsMoreThanZeroCondition();
    private bool _isEnabled;

    public interface IDetectionCondition
    {
        bool IsDetected(ObjectCatcher catcher);
    }

    [field: Authored] public SceneEvent Captured { get; private set; } = new();

    [field: Authored] public SceneEvent Released { get; private set; } = new();

    [field: Authored] public ObjectCatcher Catcher { get; set; } = null!;

    /// <summary>It still has the old value while the events of a change are raised.</summary>
    public bool IsCaptured { get; private set; }

    /// <summary>Checked at once when it is set.</summary>
    public IDetectionCondition DetectionCondition
    {
        get => _detectionCondition;
        set
        {
            if (_detectionCondition == value)
                return;
            _detectionCondition = value;
            Judge();
        }
    }

    public void Enable()
    {
        if (_isEnabled)
            return;
        EnableInternal();
        Catcher.Caught.Add(OnCatcherChanged);
        Catcher.Lost.Add(OnCatcherChanged);
        Judge();
        _isEnabled = true;
    }

    /// <summary>Also empties the catcher.</summary>
    public void Disable()
    {
        if (!_isEnabled)
            return;
        DisableInternal();
        Catcher.Caught.Remove(OnCatcherChanged);
        Catcher.Lost.Remove(OnCatcherChanged);
        Catcher.LoseAllObjects();
        SetCaptured(false);
        _isEnabled = false;
    }

    protected virtual void EnableInternal()
    {
    }

    protected virtual void DisableInternal()
    {
    }

    private void OnCatcherChanged(Collider who) => Judge();

    private void Judge() => SetCaptured(DetectionCondition.IsDetected(Catcher));

    private void SetCaptured(bool isCaptured)
    {
        if (IsCaptured == isCaptured)
            return;
        (isCaptured ? Captured : Released).Invoke();
        IsCaptured = isCaptured;
    }

    /// <summary>Is met while at least one unit is there.</summary>
    public sealed class ObjectsMoreThanZeroCondition : IDetectionCondition
    {
        public bool IsDetected(ObjectCatcher catcher) => catcher.Objects.Count > 0;
    }
}
