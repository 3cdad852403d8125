namespace Vortane.Core.Battle.Shared;

/// <summary>Says which objects count, for whoever catches them.</summary>
public interface IFilter
{
    bool IsMatching(SceneObject? sceneObject);
}
