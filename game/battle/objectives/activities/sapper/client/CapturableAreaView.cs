/*
 * Passes an area's values on to a capturing indicator, and shows or hides that indicator together
 * with a mine. The values are write-only and go straight to the indicator, so this class keeps no
 * copy of them. Only the indicator's state can be read back.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>An area that can be captured, with the mine in its centre.</summary>
public class CapturableAreaView : SceneComponent, ICapturedReceiver, ICaptureSpeedReceiver, ICaptureProgressReceiver
{
    [Authored] private Transform _markerTransform = null!;
    [Authored, Fill(From.Own | From.Children)] private CapturingIndicator _capturingIndicator = null!;
    [Authored, Fill(From.Own | From.Children)] private Mine _mine = null!;

    /// <summary>The position that the pointer leads to.</summary>
    public Transform MarkerTransform => _markerTransform;

    public virtual bool IsCaptured
    {
        // The callers pass whether an invader is inside, so the indicator returns to Uncaptured
        // when the area empties.
        set => IndicatorState = value ? CapturingIndicator.IndicatorState.Captured : CapturingIndicator.IndicatorState.Uncaptured;
    }

    public virtual int CaptureSpeed
    {
        set => _capturingIndicator.CaptureSpeed = value;
    }

    public virtual float MaxProgress
    {
        set => _capturingIndicator.CaptureMaxProgress = value;
    }

    public virtual float CurrentProgress
    {
        set => _capturingIndicator.CaptureProgress = value;
    }

    public float Radius
    {
        set => _capturingIndicator.SetRadius(value);
    }

    public CapturingIndicator.IndicatorState IndicatorState
    {
        get => _capturingIndicator.State;
        set => _capturingIndicator.State = value;
    }

    /// <summary>
    /// The callback goes to the mine alone; the indicator is not waited for.
    /// </summary>
    public void Show(Action? completeCallback = null)
    {
        _capturingIndicator.Show();
        _mine.Show(completeCallback);
    }

    /// <summary>
    /// AreaViewSpawner passes the destruction of the view as the callback, so the mine decides how
    /// long the view lives on.
    /// </summary>
    public void Hide(Action? completeCallback = null)
    {
        _capturingIndicator.Hide();
        _mine.Hide(completeCallback);
    }
}
