/*
 * Builds an activity's announcement from a title and copied goal lines, then plays it. Show fills
 * in the text first and starts the animation second. The sequence fades the panel in, lets the
 * glow die down, and moves and shrinks the panel towards the given position. Its last call
 * destroys the copied lines, which _missionSubObjectives keeps track of for that purpose.
 */
namespace Vortane.Core.UI.Hud;

/// <summary>Shows the text of an activity, which then flies to its place in the list.</summary>
public sealed class UIActivityDescriptionPopUp : SceneComponent
{
    [Authored] private LocalText _title = null!;
    [Authored, Fill(From.Own)] private CanvasGroup _canvasGroup = null!;
    [Authored] private Image _glow = null!;
    [Authored] private UIActivityPopUpGoal _popUpGoalTemplate = null!;

    // Seconds.
    [Authored] private float emergenceTime = 1;
    [Authored] private float liveTime = 3;
    [Authored] private float hideTime = 1;

    private readonly List<UIActivityPopUpGoal> _missionSubObjectives = [];
    private Sequence? _sequence;

    public void Show(ActivityDescription description, Vector3 endPosition)
    {
        SetMissionDescription(description);
        Play(endPosition);
    }

    public void SetMissionDescription(ActivityDescription description)
    {
        _title.Term = description.Title;
        foreach (var goal in description.Goals)
            AddSubObjective(goal.Title, goal.EnableMarker, goal.MarkerBgColor, goal.MarkerSprite);
    }

    public void AddSubObjective(string text, bool markerOn, Color markerBackgroundColor, Sprite? markerIcon)
    {
        // The copy is a child of this object, so it fades, moves and shrinks with it.
        var line = World.Copy(_popUpGoalTemplate, Transform);
        // Makes the line visible even when the template is kept inactive.
        line.SceneObject.Active = true;
        _missionSubObjectives.Add(line);
        // Without a marker, the colour and the icon are ignored.
        if (markerOn)
            line.Set(text, markerBackgroundColor, markerIcon);
        else
            line.Set(text);
    }

    public void Play(Vector3 endPosition)
    {
        // The previous run ends with the panel moved away, shrunk and without glow, so each run
        // has to begin from the reset state.
        ResetState();
        _sequence?.Kill();
        // With the defaults the panel is visible at 1 s, the glow is gone at 4 s and the flight
        // lasts from 4 to 5 s. Shrinking starts at about 4.33 s and would end at 5.33 s, so the
        // lines are destroyed while the panel is still shrinking.
        var leaving = emergenceTime + liveTime;
        _sequence = World.Tweens.Sequence()
            .Insert(0, _canvasGroup.FadeTo(1, emergenceTime))
            .Insert(emergenceTime, _glow.FadeTo(0, liveTime))
            .Insert(leaving, Transform.MoveTo(endPosition, hideTime))
            .Insert(leaving + hideTime / 3, Transform.ScaleTo(0, hideTime))
            .Call(leaving + hideTime, ClearSubObjectives);
    }

    public void ClearSubObjectives()
    {
        foreach (var line in _missionSubObjectives)
            line.SceneObject.Destroy();
        _missionSubObjectives.Clear();
    }

    public void ResetState()
    {
        _canvasGroup.Alpha = 0;
        (Transform.LocalPosition, Transform.LocalScale) = (Vector3.Zero, Vector3.One);
        _glow.Color = Color.White;
    }

    /// <summary>
    /// Keeps the panel invisible from the moment it is enabled until Play fades it in.
    /// </summary>
    protected override void WhenEnabled() => ResetState();
}
