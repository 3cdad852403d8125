using Engine;

namespace Corestone.Runtime;

public static class SceneObjectExtensions
{
    /// <summary>The component that is there, else a new one.</summary>
    public static T AddComponentIfNot<T>(this SceneObject sceneObject) where T : SceneComponent, new() =>
        sceneObject.Get<T>() ?? sceneObject.Add<T>();

    /// <summary>The component of each object below that has one, inactive objects too; not the object's own.</summary>
    public static IEnumerable<T> FindObjectsOfType<T>(this SceneObject sceneObject) where T : class
    {
        foreach (var child in sceneObject.Transform.GetAllChildren())
        {
            if (child.Get<T>() is { } found)
                yield return found;
        }
    }

    /// <summary>Goes down from child to child by their names; without any names it is the object itself.</summary>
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
