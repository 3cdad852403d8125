/*
 * Turns the scene data of each task into a ClientActivity through the factory, at once if the task
 * is initialized and otherwise after a wait. It owns these activities and disposes them with
 * itself.
 */
namespace Vortane.Core.Battle.Client.Activity;

/// <summary>Shows the tasks of a battle, each as soon as it is initialized.</summary>
public sealed class ClientActivityService : IDisposable
{
    private readonly IClientActivityHandlerFactory _handlerFactory;
    private readonly List<ClientActivity> _activities;
    private readonly CancellationTokenSource _cts = new();
    private bool _isDisposed;

    public ClientActivityService(IEnumerable<ActivityTaskSceneData> taskData, IClientActivityHandlerFactory handlerFactory)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(taskData, nameof(taskData));
        ThrowHelper.ThrowIfArgumentNullOrDefault(handlerFactory, nameof(handlerFactory));
        _handlerFactory = handlerFactory;
        // Copied first, so the sequence is enumerated once and its length can size the list.
        var tasks = taskData.ToArray();
        _activities = new(tasks.Length);
        foreach (var task in tasks)
        {
            if (task.State.IsInitialized)
                Add(task);
            else
                AddWhenInitialized(task).Forget();
        }
    }

    public void Dispose()
    {
        ThrowHelper.ThrowIfDisposed(_isDisposed, this);
        foreach (var activity in _activities)
            activity.Dispose();
        // Ends the waits for tasks not yet initialized; otherwise one could still be added after
        // the loop above, and nothing would dispose it.
        _cts.Cancel();
        _cts.Dispose();
        _isDisposed = true;
    }

    private void Add(ActivityTaskSceneData task) => _activities.Add(new ClientActivity(_handlerFactory.Create(task)));

    private async Task AddWhenInitialized(ActivityTaskSceneData task)
    {
        // A cancelled wait yields true, and then nothing is added.
        if (!await Wait.Until(() => task.State.IsInitialized, _cts.Token).OrCancelled())
            Add(task);
    }
}
