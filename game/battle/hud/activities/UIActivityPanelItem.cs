/*
 * Shows one activity with its title, its goals and whether it is completed. Lines made here from
 * the template are kept in _uiGoals under the goal they show, and adding, changing and removing
 * goals keep that dictionary and the lines in step. Lines that a caller brings along are only
 * placed in the container and never enter the dictionary, so BuildDescription doesn't include
 * them.
 */
namespace Vortane.Core.Battle.Client.Activity.UI;

/// <inheritdoc cref="IUIActivityPanelItem"/>
public class UIActivityPanelItem : UIBarPanelItem, IUIActivityPanelItem
{
    [Authored] private UIActivityGoal _goalTemplate = null!;
    [Authored] private UiRect _goalContainer = null!;
    [Authored] private LocalText _titleText = null!;

    /// <summary>Ticked when all is done.</summary>
    [Authored] private CheckBox _toggle = null!;

    [Authored] private SceneObject _activeBackground = null!;
    [Authored] private SceneObject _completedBackground = null!;
    [Authored] private UISmoothActivator _completedTextActivator = null!;
    [Authored] private Color _activeTextColor = Color.White;
    [Authored] private Color _completedTextColor = Color.White;

    /// <summary>Seconds.</summary>
    [Authored] private float _completedTextTime;

    /// <summary>
    /// Equal goals share one key, so two lines can't show the same goal.
    /// </summary>
    private readonly Dictionary<ActivityGoal, UIActivityGoal> _uiGoals = [];

    public void SetCompleted() => SetCompleted(true);

    public void SetCompleted(bool isCompleted)
    {
        _toggle.On = isCompleted;
        _activeBackground.Active = !isCompleted;
        _completedBackground.Active = isCompleted;
        _titleText.Get<Text>()!.Color = isCompleted ? _completedTextColor : _activeTextColor;
        // Each call with true starts the text again; false only restores the look and doesn't stop
        // a text that is showing.
        if (isCompleted)
            this.Run(ShowCompletedText);
    }

    public ActivityDescription BuildDescription() => new(_titleText.Term.Name, _uiGoals.Keys);

    public void SetTitle(string title) => _titleText.Term = title;

    public void AddGoals(IEnumerable<ActivityGoal> goals)
    {
        foreach (var goal in goals)
            AddGoal(goal);
    }

    public void AddGoal(ActivityGoal goal)
    {
        // Dictionary.Add throws on a key that exists, so an equal goal has to go first; its old
        // line may still fade while the new one appears.
        RemoveGoal(goal);
        var view = World.Copy(_goalTemplate, _goalContainer);
        view.SetData(goal);
        view.SmoothActivator.Activate();
        _uiGoals.Add(goal, view);
    }

    public void RemoveGoals(IEnumerable<ActivityGoal> goals)
    {
        foreach (var goal in goals)
            RemoveGoal(goal);
    }

    public void RemoveGoal(ActivityGoal goal)
    {
        // The goal leaves the dictionary at once, but its line is destroyed only after the fade. A
        // goal that isn't shown is ignored.
        if (_uiGoals.Remove(goal, out var view))
            view.SmoothActivator.Deactivate(onComplete: () => view.SceneObject.Destroy());
    }

    public void AddGoal(IUIActivityGoal goal)
    {
        var place = goal.Transform;
        place.SceneObject.SetParent(_goalContainer.SceneObject, keepWorld: false);
        (place.LocalScale, place.LocalPosition, place.LocalRotation) = (Vector3.One, Vector3.Zero, Quaternion.Identity);
        goal.SmoothActivator.Activate();
    }

    /// <summary>
    /// The line is detached after the fade and not destroyed, because the caller may use it again.
    /// </summary>
    public void RemoveGoal(IUIActivityGoal goal) => goal.SmoothActivator.Deactivate(onComplete: () => goal.Transform.SceneObject.SetParent(null, keepWorld: false));

    /// <summary>Changes the text of a line that is shown; with the same title nothing happens.</summary>
    public void ChangeGoal(ActivityGoal oldGoal, ActivityGoal newGoal)
    {
        // Throws if oldGoal isn't shown, so callers must pass a goal that this item holds.
        var view = _uiGoals[oldGoal];
        _uiGoals.Remove(oldGoal);
        _uiGoals.Add(Change(view, oldGoal, newGoal), view);
    }

    /// <summary>Changes the lines one by one, if there are as many new ones.</summary>
    public void ChangeGoals(IReadOnlyList<ActivityGoal> goals)
    {
        if (_uiGoals.Count != goals.Count)
            return;
        var shown = _uiGoals.ToArray();
        // Cleared first: a new goal may equal one that has not been changed yet.
        _uiGoals.Clear();
        for (var i = 0; i < shown.Length; i++)
            _uiGoals.Add(Change(shown[i].Value, shown[i].Key, goals[i]), shown[i].Value);
    }

    /// <summary>
    /// Start puts the item in its active look, so completion has to be set after it.
    /// </summary>
    protected override void WhenStarted() => SetCompleted(false);

    /// <returns>The goal that the line shows now.</returns>
    private static ActivityGoal Change(UIActivityGoal view, ActivityGoal oldGoal, ActivityGoal newGoal)
    {
        // Only titles are compared: a goal that differs just in its marker leaves the line as it
        // is, and the old goal stays its key.
        if (string.Equals(oldGoal.Title, newGoal.Title, StringComparison.Ordinal))
            return oldGoal;
        view.ChangeData(newGoal);
        return newGoal;
    }

    private async Task ShowCompletedText(CancellationToken token)
    {
        _completedTextActivator.Activate();
        await Wait.Seconds(_completedTextTime, token);
        _completedTextActivator.Deactivate();
    }
}
