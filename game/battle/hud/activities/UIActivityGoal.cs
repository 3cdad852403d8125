/*
 * Shows one goal as a line with a text and an optional marker. SetData fills the line at once,
 * while ChangeData plays a popup that flies from a place on the screen to the line and hands its
 * text over on arrival. One tween sequence drives the popup, the glow and the growing of the line,
 * and a new popup replaces the one before.
 */
namespace Vortane.Core.Battle.Client.Activity.UI;

/// <summary>The text of a goal. When it changes, the new text flies in.</summary>
public sealed class UIActivityGoal : SceneComponent, IUIActivityGoal
{
    [Authored] private LocalText _titleText = null!;
    [Authored] private SceneObject _glowingPoint = null!;

    /// <summary>The part that grows for a moment when the text has arrived.</summary>
    [Authored] private Transform _visualRoot = null!;

    [Authored] private CanvasGroup _popupCanvasGroup = null!;
    [Authored] private LocalText _popupTitleText = null!;
    [Authored] private UIActivityGoalMarker _marker = null!;
    [Authored, Fill(From.Own)] private UISmoothActivator _smoothActivator = null!;
    [Authored] private float _popupScale = 1.4f;

    /// <summary>Where the flying text ends, beside its line.</summary>
    [Authored] private Vector3 _homePosition;

    /// <summary>Where it begins, as shares of the screen.</summary>
    [Authored] private Vector2 _startRatioPosition;

    [Authored] private float _popupMoveTime = 0.5f;
    [Authored] private float _popupAppearanceTime = 1;
    [Authored] private Color _glowColor = Color.White;
    [Authored] private TextStyle? _defaultMaterial;
    [Authored] private TextStyle? _glowMaterial;

    private Sequence? _sequence;

    public new UiRect Transform => (UiRect)base.Transform;

    public ISmoothActivator SmoothActivator => _smoothActivator;

    private Text Title => _titleText.Get<Text>()!;

    public void SetData(ActivityGoal goal)
    {
        _titleText.Term = goal.Title;
        UpdateMarker(goal);
    }

    /// <summary>
    /// The marker changes at once, but the line keeps its old text until the popup has landed.
    /// </summary>
    public void ChangeData(ActivityGoal goal)
    {
        PlayPopUp(goal.Title);
        UpdateMarker(goal);
    }

    /// <summary>
    /// With the default times of 1 and 0.5, the popup grows until 0.5 s, shrinks back until 1 s,
    /// rests until 1.5 s and reaches the line at 2 s. It fades until 2.5 s, when the line takes the
    /// text and glows; the glow ends at 3 s and the line has its old size at 3.5 s.
    /// _popupAppearanceTime must be above 0.5, or the first step has no length.
    /// </summary>
    public void PlayPopUp(string text)
    {
        var (popup, title) = (_popupCanvasGroup.Transform, _popupTitleText.Transform);
        title.LocalScale = new(_popupScale);
        _popupCanvasGroup.Alpha = 1;
        _popupTitleText.Term = text;
        // Shares of (0.5, 0.5) on a screen of 1920 by 1080 give (960, 540).
        popup.Position = new(World.Canvases.ScreenSize * _startRatioPosition, 0);
        // A stopped sequence no longer runs its callbacks, so an earlier text can't overwrite the
        // newer one.
        _sequence?.Kill();

        var (home, arrived) = (_popupAppearanceTime + 0.5f, _popupAppearanceTime + 0.5f + _popupMoveTime);
        _sequence = World.Tweens.Sequence()
            .Insert(0, popup.ScaleTo(_popupScale, _popupAppearanceTime - 0.5f))
            .Insert(_popupAppearanceTime - 0.5f, popup.ScaleTo(1, 0.5))
            .Insert(home, popup.MoveLocalTo(_homePosition, _popupMoveTime))
            .Insert(arrived, title.ScaleTo(1, 0.5))
            .Insert(arrived, _popupCanvasGroup.FadeTo(0, 0.5))
            .Call(arrived + 0.5, () =>
            {
                _titleText.Term = text;
                GlowOn();
            })
            .Insert(arrived + 0.5, _visualRoot.ScaleTo(_popupScale, 0.5))
            .Call(arrived + 1, GlowOff)
            .Insert(arrived + 1, _visualRoot.ScaleTo(1, 0.5));
    }

    public void GlowOn()
    {
        (Title.Style, Title.Color) = (_glowMaterial, _glowColor);
        _glowingPoint.Active = true;
    }

    public void GlowOff()
    {
        (Title.Style, Title.Color) = (_defaultMaterial, Color.White);
        _glowingPoint.Active = false;
    }

    protected override void WhenCreated() => _marker.SceneObject.Active = false;

    /// <summary>
    /// Keeps the popup invisible until PlayPopUp sets its alpha to 1.
    /// </summary>
    protected override void WhenEnabled() => _popupCanvasGroup.Alpha = 0;

    private void UpdateMarker(ActivityGoal goal)
    {
        _marker.SceneObject.Active = goal.EnableMarker;
        if (!goal.EnableMarker)
            return;
        _marker.MarkerImage.Sprite = goal.MarkerSprite;
        _marker.MarkerBgImage.Color = goal.MarkerBgColor;
    }
}
