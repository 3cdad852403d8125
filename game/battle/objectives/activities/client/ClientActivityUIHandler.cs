/*
 * Follows a task's state through three events: activation copies an entry from the template, fills
 * it and adds it to the panel with a pop-up, deactivation removes it, and completion marks it and
 * removes it after a pause. The waits share one token, which Dispose cancels. Derived classes join
 * in through the virtual methods, which run at fixed points of these paths.
 */
namespace Vortane.Core.Battle.Client.Activity;

/// <summary>Keeps a task's entry in the panel of activities up to date. Kinds that show more derive from it.</summary>
public class ClientActivityUIHandler<TPanelItem, TPanelGoal> : IClientActivityHandler
    where TPanelItem : class, IUIActivityPanelItem
    where TPanelGoal : IUIActivityGoal
{
    private const double SecondsBeforeListening = 0.5, SecondsBeforeShowing = 0.1, SecondsOfCompletion = 3;

    private readonly IReadOnlyActivityTaskState _taskState;
    private readonly IUIActivityPanel _activityPanel;
    private readonly IActivityViewConfig<TPanelItem, TPanelGoal> _viewConfig;
    private readonly Subscriptions _subscriptions = new();
    private readonly CancellationTokenSource _cts = new();
    /// <summary>
    /// Taken once in the constructor, because reading Token from a disposed source throws, while a
    /// token taken earlier can still be checked.
    /// </summary>
    private readonly CancellationToken _token;
    private bool _isDisposed;

    public ClientActivityUIHandler(IReadOnlyActivityTaskState taskState, IUIActivityPanel activityPanel, IActivityViewConfig<TPanelItem, TPanelGoal> viewConfig)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(taskState, nameof(taskState));
        ThrowHelper.ThrowIfArgumentNullOrDefault(activityPanel, nameof(activityPanel));
        ThrowHelper.ThrowIfArgumentNullOrDefault(viewConfig, nameof(viewConfig));
        _taskState = taskState;
        _activityPanel = activityPanel;
        _viewConfig = viewConfig;
        _token = _cts.Token;
        // A task that is already completed gets no entry, so its events are not followed.
        if (taskState.Status != ActivityStatus.Completed)
            Subscribe().Forget();
    }

    /// <summary>Null before the first activation; it keeps the last entry even after that was removed.</summary>
    protected TPanelItem? PanelItem { get; private set; }

    /// <summary>
    /// Waits and subscriptions end first, so the clean-up of a derived class in Dispose(bool) runs
    /// when the handler no longer listens to the state.
    /// </summary>
    public virtual void Dispose()
    {
        ThrowHelper.ThrowIfDisposed(_isDisposed, this);
        _cts.Cancel();
        _cts.Dispose();
        _subscriptions.Dispose();
        Dispose(true);
        _isDisposed = true;
        GC.SuppressFinalize(this);
    }

    /// <summary>Called when the entry has all its texts, but is not visible yet.</summary>
    protected virtual void OnBeforeAdded(TPanelItem panelItem)
    {
    }

    /// <summary>
    /// Called while the entry is still in the panel, on deactivation and at the end of the pause
    /// after completion.
    /// </summary>
    protected virtual void OnBeforeDestroyed(TPanelItem panelItem)
    {
    }

    protected virtual void Dispose(bool dispose)
    {
    }

    /// <summary>
    /// Called last, when the entry is in the panel.
    /// </summary>
    protected virtual void OnActivated()
    {
    }

    /// <summary>
    /// Called even if there was no entry to remove.
    /// </summary>
    protected virtual void OnDeactivated()
    {
    }

    /// <summary>
    /// Called at the start of the pause, with the entry still in the panel; not called if the task
    /// completes without an entry.
    /// </summary>
    protected virtual void OnCompleted()
    {
    }

    private async Task Subscribe()
    {
        if (await Wait.Seconds(SecondsBeforeListening, _token).OrCancelled())
            return;
        _subscriptions.Add(_taskState.Activated, Activate);
        _subscriptions.Add(_taskState.Deactivated, Deactivate);
        _subscriptions.Add(_taskState.Completed, Complete);
        // An activation during the wait came before the subscription and was missed, so the status
        // is checked once by hand.
        if (_taskState.Status == ActivityStatus.Active)
            Activate();
    }

    private void Activate() => ActivateAsync().Forget();

    private async Task ActivateAsync()
    {
        // The status is checked again after the pause: a task activated and deactivated within 0.1
        // seconds gets neither entry nor pop-up.
        if (await Wait.Seconds(SecondsBeforeShowing, _token).OrCancelled() || _taskState.Status != ActivityStatus.Active)
            return;
        PanelItem = World.Current.Copy(_viewConfig.PanelItemTemplate.SceneObject!).Get<TPanelItem>()!;
        PanelItem.SetTitle(_viewConfig.InPanelDescription.Title);
        PanelItem.AddGoals(_viewConfig.InPanelDescription.Goals);
        OnBeforeAdded(PanelItem);
        _activityPanel.PopUpPlayer.Play(_viewConfig.InPopUpDescription);
        _activityPanel.Add(PanelItem);
        OnActivated();
    }

    private void Deactivate()
    {
        // A completed task must keep its entry for the pause in CompleteAsync, so only the
        // inactive status removes it here.
        if (_taskState.Status != ActivityStatus.Inactive)
            return;
        _activityPanel.PopUpPlayer.Skip(_viewConfig.InPopUpDescription);
        // There is no entry yet if the task was deactivated during the delay before showing.
        if (PanelItem.OrNull() is { } item)
        {
            OnBeforeDestroyed(item);
            _activityPanel.Remove(item);
            item.SceneObject?.Destroy();
        }

        OnDeactivated();
    }

    private void Complete()
    {
        if (_taskState.Status == ActivityStatus.Completed && PanelItem.OrNull() is { } item)
            CompleteAsync(item).Forget();
    }

    private async Task CompleteAsync(TPanelItem item)
    {
        // From here on no event of the state may touch the entry while it waits for its removal.
        _subscriptions.Dispose();
        _activityPanel.PopUpPlayer.Skip(_viewConfig.InPopUpDescription);
        item.SetCompleted();
        OnCompleted();
        // The entry may have been destroyed during the pause, so it is checked before it is used
        // again.
        if (await Wait.Seconds(SecondsOfCompletion, _token).OrCancelled() || !item.Exists())
            return;
        OnBeforeDestroyed(item);
        // The object is destroyed only in the callback given to Remove, not straight afterwards as
        // in Deactivate.
        _activityPanel.Remove(item, () => item.SceneObject?.Destroy());
    }
}
