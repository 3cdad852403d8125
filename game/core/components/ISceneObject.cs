namespace Vortane.Infrastructure;

/// <summary>Something with a scene object, known only by an interface.</summary>
public interface ISceneObject
{
    /// <summary>None once it has been destroyed.</summary>
    SceneObject? SceneObject { get; }
}
