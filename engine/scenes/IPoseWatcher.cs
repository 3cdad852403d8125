namespace Engine;

/// <summary>
/// Is notified when the world pose of a transform may have changed, and then not again until the pose has been read.
/// </summary>
public interface IPoseWatcher
{
    void PoseChanged();
}
