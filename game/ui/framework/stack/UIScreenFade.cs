namespace Vortane.Core.UI;

/// <summary>
/// Keeps a hidden screen visible for a moment over the next one, and fades it out: so no frame between two screens is
/// empty, and no screen flashes up only briefly. It appears without a fade, because the scene behind it may already be
/// unloading.
/// </summary>
public sealed class UIScreenFade : SceneComponent
{
    /// <summary>The visible part of the screen, which exists until the fade is over.</summary>
    [Authored] private CanvasGroup _content = null!;

    [Authored] private float _fadeOut = 0.35f;

    /// <summary>Seconds between the appearance of the screen and its fade.</summary>
    [Authored] private float _leastTime;

    private IUIService _uiService = null!;
    private double _shownAt;

    [Inject]
    public void ComponentConstructor(IUIService uiService) => _uiService = uiService;

    /// <summary>Whether a hidden screen can still be seen.</summary>
    public static bool IsAnyVisible(World world) => world.Slot<Leaving>().Content.Exists();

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
        // When the player changes screens quickly, only the last one is faded out.
        var leaving = World.Slot<Leaving>();
        if (leaving.Content.Exists())
            leaving.Content.SceneObject.Destroy();
        leaving.Content = _content;
        // Above all screens, but below the objects that are above them.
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
