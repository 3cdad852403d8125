namespace Engine;

/// <summary>
/// Told when the world pose of a transform may have changed; told again only after the pose has been read.
/// </summary>
public interface IPoseWatcher
{
    void PoseChanged();
}
