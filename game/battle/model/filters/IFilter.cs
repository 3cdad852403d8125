namespace Vortane.Core.Battle.Shared;

/// <summary>Decides which objects a catcher accepts.</summary>
public interface IFilter
{
    bool IsMatching(SceneObject? sceneObject);
}
