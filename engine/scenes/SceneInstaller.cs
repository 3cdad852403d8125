namespace Engine;

/// <summary>An installer that is a component, so that it can refer to objects of its scene.</summary>
public abstract class SceneInstaller : SceneComponent, IInstaller
{
    public abstract void Install(Container container);
}
