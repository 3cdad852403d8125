namespace Vortane.Infrastructure;

/// <summary>What has a scene object behind it, known by an interface.</summary>
public interface ISceneObject
{
    /// <summary>None once it has been destroyed.</summary>
    SceneObject? SceneObject { get; }
}
