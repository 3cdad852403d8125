/*
 * Adds a goal with a progress bar to the panel entry of the task. OnBeforeAdded creates the goal
 * and the adapter that feeds it, and Release lets go of both, whether the entry is destroyed or
 * the handler is disposed.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Counts the captured areas in the panel of activities.</summary>
public sealed class SapperActivityUIHandler(IReadOnlySapperTaskState taskState, IUIActivityPanel activityPanel, SapperActivityViewConfig viewConfig)
    : ClientActivityUIHandler<UIActivityPanelItem, IUIActivityGoal>(taskState, activityPanel, viewConfig)
{
    private SapperActivityModelProgressAdapter? _progressAdapter;
    private UIActivityProgressiveGoal? _goal;

    protected override void OnBeforeAdded(UIActivityPanelItem panelItem)
    {
        base.OnBeforeAdded(panelItem);
        _progressAdapter = new(taskState);
        _goal = panelItem.World.Copy(viewConfig.UICaptureMinesGoalTemplate);
        _goal.SetData(viewConfig.CaptureMinesGoal);
        _goal.Progress.Progress = _progressAdapter;
        panelItem.AddGoal(_goal);
    }

    /// <summary>The goal is removed with its entry.</summary>
    protected override void OnBeforeDestroyed(UIActivityPanelItem panelItem)
    {
        base.OnBeforeDestroyed(panelItem);
        Release();
    }

    protected override void Dispose(bool dispose)
    {
        base.Dispose(dispose);
        Release();
    }

    private void Release()
    {
        if (_goal.Exists())
            _goal.Progress.Progress = null;
        // Release can run twice, once for the entry and once for the handler. Clearing the fields
        // below keeps the adapter from being disposed again, which would throw.
        _progressAdapter?.Dispose();
        (_goal, _progressAdapter) = (null, null);
    }
}
