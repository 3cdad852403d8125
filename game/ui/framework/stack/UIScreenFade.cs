namespace Vortane.Core.UI;

/// <summary>
/// Lets a hidden screen stay for a moment over whatever follows, and fade: no frame between two screens is empty, and none
/// flashes up only to vanish. It comes at once, for behind it a scene may be going already.
/// </summary>
public sealed class UIScreenFade : SceneComponent
{
    /// <summary>All that is to be seen of the screen; it outlives it by the fade.</summary>
    [Authored] private CanvasGroup _content = null!;

    [Authored] private float _fadeOut = 0.35f;

    /// <summary>Seconds from its coming to its fading.</summary>
    [Authored] private float _leastTime;

    private IUIService _uiService = null!;
    private double _shownAt;

    [Inject]
    public void ComponentConstructor(IUIService uiService) => _uiService = uiService;

    protected override void WhenCreated()
    {
        _uiService.ScreenHidden += OnScreenHidden;
        _shownAt = World.Clock.RealNow;
    }

    protected override void WhenDestroyed() => _uiService.ScreenHidden -= OnScreenHidden;

    private void OnScreenHidden(IUIScreen screen)
    {
        if (screen.SceneObject != SceneObject || SceneObject.Parent is not { } screens)
            return;
        // Whoever hurries through several screens sees the last one go.
        var leaving = World.Slot<Leaving>();
        if (leaving.Content.Exists())
            leaving.Content.SceneObject.Destroy();
        leaving.Content = _content;
        // Above all screens, but below what stands above them.
        _content.SceneObject.SetParent(screens.Parent, keepWorld: false);
        _content.SceneObject.Transform.SiblingIndex = screens.Transform.SiblingIndex + 1;
        _content.CatchesPointer = false;
        var rest = Math.Max(_leastTime - (World.Clock.RealNow - _shownAt), 0);
        _content.FadeTo(0, _fadeOut).Delayed(rest).Unscaled().OnEnd(() => _content.SceneObject.Destroy());
    }

    private sealed class Leaving
    {
        public CanvasGroup? Content;
    }
}
