/*
 * Joins a goal and a progress display in one object by forwarding the goal's interface to the
 * inner _goal. SetData fills only that goal; the counter is bound separately, through Progress.
 */
namespace Vortane.Core.Battle.Client.Activity.UI;

/// <summary>A goal with a bar below it.</summary>
public sealed class UIActivityProgressiveGoal : SceneComponent, IUIActivityGoal
{
    [Authored, Fill(From.Own | From.Children)] private UIActivityGoal _goal = null!;
    [Authored, Fill(From.Own | From.Children)] private UIActivityProgress _progress = null!;

    public UIActivityProgress Progress => _progress;

    public new UiRect Transform => _goal.Transform;

    public ISmoothActivator SmoothActivator => _goal.SmoothActivator;

    public void SetData(ActivityGoal goal) => _goal.SetData(goal);
}
