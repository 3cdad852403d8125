namespace Engine;

/// <summary>An installer that stands in a scene and names things of it.</summary>
public abstract class SceneInstaller : SceneComponent, IInstaller
{
    public abstract void Install(Container container);
}
