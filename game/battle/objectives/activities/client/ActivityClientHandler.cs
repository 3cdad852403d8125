namespace Vortane.Core.Battle.Client.Activity;

/// <summary>The part of a task that is shown in the battle itself, besides its entry in the panel.</summary>
public abstract class ActivityClientHandler<TSceneData> : IClientActivityHandler where TSceneData : ActivityTaskSceneData
{
    private bool _isDisposed;

    protected ActivityClientHandler(TSceneData taskSceneData)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(taskSceneData, nameof(taskSceneData));
        TaskSceneData = taskSceneData;
    }

    protected TSceneData TaskSceneData { get; }

    public void Dispose()
    {
        ThrowHelper.ThrowIfDisposed(_isDisposed, this);
        OnDisposed();
        _isDisposed = true;
    }

    protected virtual void OnDisposed()
    {
    }
}
