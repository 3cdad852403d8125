/*
 * Adapts a capture area to an entry on a panel of bars. The capture receivers' values arrive
 * through write-only properties and go straight to the text, the slider or the speed indicator,
 * while the panel's needs are met by the _panelItem on the same object. Nothing is stored here.
 */
namespace Vortane.Core.UI.Hud.Activity.SapperActivity;

/// <summary>How far an area has been captured, on the panel of bars.</summary>
public sealed class UISapperActivityAreaProgressBar : SceneComponent, IUIBarPanelItem, ICapturedReceiver, ICaptureProgressReceiver, ICaptureSpeedReceiver
{
    [Authored, Fill(From.Own)] private UIBarPanelItem _panelItem = null!;
    [Authored, Fill(From.Own)] private SpeedIndicator _speedIndicator = null!;
    [Authored] private Text _areaIndexText = null!;
    [Authored, Fill(From.Children, inactive: true)] private UISmoothSlider _slider = null!;

    public string AreaIndex
    {
        set => _areaIndexText.Content = value;
    }

    /// <summary>Ignored, because the speed already shows it.</summary>
    public bool IsCaptured
    {
        set { }
    }

    public float MaxProgress
    {
        // The maximum applies at once, whereas CurrentProgress glides to its value.
        set => _slider.SetMaxValue(value);
    }

    public float CurrentProgress
    {
        set => _slider.SetValue(value);
    }

    public int CaptureSpeed
    {
        set => _speedIndicator.Speed = value;
    }

    public UISmoothActivator SmoothActivator => _panelItem.SmoothActivator;

    public RisingAnimationComponent RisingAnimation => _panelItem.RisingAnimation;

    UiRect IUIObject.Transform => _panelItem.Transform;

    /// <summary>
    /// Gives null once this component no longer exists, instead of touching a destroyed object.
    /// </summary>
    SceneObject? ISceneObject.SceneObject => this.Exists() ? SceneObject : null;

    /// <summary>
    /// The indicator creates the fader that Show needs in its own WhenCreated, so this waits for
    /// the later start.
    /// </summary>
    protected override void WhenStarted() => _speedIndicator.Show();
}
