using Engine;

namespace Corestone.Runtime;

public static class SceneObjectExtensions
{
    /// <summary>Returns the component, and adds it if there is none.</summary>
    public static T AddComponentIfNot<T>(this SceneObject sceneObject) where T : SceneComponent, new() =>
        sceneObject.Get<T>() ?? sceneObject.Add<T>();

    /// <summary>
    /// Finds a component on each object below, including inactive ones. The object's own component is left out.
    /// </summary>
    public static IEnumerable<T> FindObjectsOfType<T>(this SceneObject sceneObject) where T : class
    {
        foreach (var child in sceneObject.Transform.GetAllChildren())
        {
            if (child.Get<T>() is { } found)
                yield return found;
        }
    }

    /// <summary>Follows the names from child to child. Without names, the result is the object itself.</summary>
    public static SceneObject? FindRecursively(this SceneObject sceneObject, IEnumerable<string> names)
    {
        SceneObject? found = sceneObject;
        foreach (var name in names)
        {
            found = found.Find(name);
            if (found is null)
                break;
        }

        return found;
    }
}
