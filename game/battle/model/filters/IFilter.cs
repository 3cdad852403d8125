namespace Vortane.Core.Battle.Shared;

/// <summary>Says which objects count, for catchers.</summary>
public interface IFilter
{
    bool IsMatching(SceneObject? sceneObject);
}
