namespace Vortane.Core.UI.Hud.SpecialProgressBars;

/// <summary>A progress bar that is shown only while something stops the hero.</summary>
public sealed class SpecialProgressBar : SceneComponent
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] public ProgressBar ProgressBar = null!;
    [Authored, Fill(From.Own)] public UISmoothActivator SmoothActivator = null!;

    [field: Authored] public SceneEvent Shown { get; private set; } = new();
    [field: Authored] public SceneEvent Hidden { get; private set; } = new();

    /// <summary>Already false while it fades out: then it can be shown again.</summary>
    public bool IsShowing => SceneObject.Active && SmoothActivator.IsActive;

    public void Show()
    {
        if (IsShowing)
            return;
        SmoothActivator.Activate();
        Shown.Invoke();
    }

    public void Hide(bool instant)
    {
        if (!SceneObject.Active)
            return;
        SmoothActivator.Deactivate();
        if (instant)
            SceneObject.Active = false;
        Hidden.Invoke();
    }

    public void SetProgress(float value, float maxValue) => ProgressBar.SetProgress(value, maxValue);

    public void StartProgress(float time) => ProgressBar.StartProgress(time);
}
