/*
 * Wraps a bar panel and adds announcements to it. Adding an item shows its description in a pop-up
 * that flies to the notice end point, while PlayGoalPopUp announces a single changed goal with a
 * line that grows, waits and then flies to the same point. That goal uses two sequences side by
 * side: the pop-up runs its own fade, and _sequence here moves the line inside it.
 */
namespace Vortane.Core.UI.Hud;

/// <summary>A list of activities that announces what comes into it, and single goals that change.</summary>
public sealed class UIActivityDescriptionPanel : SceneComponent, IUIBarPanel<IUIActivityPanelItem>
{
    [Authored] private UIActivityDescriptionPopUp _activityDescriptionPopUp = null!;
    [Authored] private UIActivityPopUp _activityGoalPopUp = null!;

    /// <summary>The line inside the pop-up of a goal.</summary>
    [Authored] private UIActivityPopUpGoal _missionSubObjective = null!;

    [Authored] private Transform _noticeStartPoint = null!;
    [Authored] private Transform _noticeEndPoint = null!;

    // Seconds.
    [Authored] private float _startMovingTime = 1.5f;
    [Authored] private float _moveTime = 1;

    [Authored] private float _startScale = 0.6f;
    [Authored] private float _endScale;

    private UIBarPanel<IUIActivityPanelItem>? _nativeBarPanelCache;
    private Sequence? _sequence;

    public new UiRect Transform => NativeBarPanel.Transform;

    SceneObject? ISceneObject.SceneObject => NativeBarPanel.SceneObject;

    /// <summary>
    /// Must use base.Transform: the Transform declared above asks this property for the panel, so
    /// using it here would recurse without end.
    /// </summary>
    private UIBarPanel<IUIActivityPanelItem> NativeBarPanel =>
        _nativeBarPanelCache ??= new UIBarPanel<IUIActivityPanelItem>(new UIPanel<IUIActivityPanelItem>((UiRect)base.Transform));

    public void Add(IUIActivityPanelItem item)
    {
        _activityDescriptionPopUp.Show(item.BuildDescription(), _noticeEndPoint.Position);
        NativeBarPanel.Add(item);
    }

    public void Remove(IUIActivityPanelItem item) => NativeBarPanel.Remove(item);

    public void Remove(IUIActivityPanelItem item, Action removedCallback) => NativeBarPanel.Remove(item, removedCallback);

    public bool Contains(IUIActivityPanelItem item) => NativeBarPanel.Contains(item);

    public void PlayGoalPopUp(ActivityGoal goal)
    {
        _missionSubObjective.Set(goal);
        // Comes before the line is placed, because it resets the position and scale of the pop-up
        // around the line, which would shift the line as well.
        _activityGoalPopUp.PlayHiding();
        var line = _missionSubObjective.Transform;
        _sequence?.Kill();
        (line.Position, line.LocalScale) = (_noticeStartPoint.Position, new(_startScale));
        // With the defaults the line grows from 0.6 to 1.1 by 0.5 s, settles at 1 by 1 s, and
        // flies from 1.5 to 2.5 s while shrinking to 0. A _startMovingTime below 1 would make the
        // two scalings overlap.
        _sequence = World.Tweens.Sequence()
            .Insert(0, line.ScaleTo(1.1f, 0.5))
            .Insert(0.5, line.ScaleTo(1, 0.5))
            .Insert(_startMovingTime, line.MoveTo(_noticeEndPoint.Position, _moveTime))
            .Insert(_startMovingTime, line.ScaleTo(_endScale, _moveTime));
    }

    /// <summary>
    /// Sends the whole pop-up to the end point in place of its fade; the sequence of the line is
    /// not stopped.
    /// </summary>
    public void OnSkipChangingActivityGoal() => _activityGoalPopUp.PlayMovingTo(_noticeEndPoint.Position);
}
