using Engine;

namespace Corestone.Runtime;

/// <summary>Finds transforms above and below another one. Sequences are created while they are enumerated.</summary>
public static class TransformExtensions
{
    /// <summary>The parent this many levels up: 0 is the transform itself. Null above the root.</summary>
    public static Transform? GetRecursiveParent(this Transform transform, int recursiveLevel)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(recursiveLevel);
        Transform? parent = transform;
        for (var level = 0; level < recursiveLevel && parent is not null; level++)
            parent = parent.Parent;
        return parent;
    }

    /// <summary>The root of its tree; itself when it has no parent.</summary>
    public static Transform GetLastParent(this Transform transform) => transform.Root;

    /// <param name="onlyActive">Leaves out children whose own flag is off.</param>
    public static IEnumerable<Transform> GetDirectChildren(this Transform transform, bool onlyActive = false)
    {
        for (var i = 0; i < transform.ChildCount; i++)
        {
            var child = transform.Child(i);
            if (!onlyActive || child.SceneObject.Active)
                yield return child;
        }
    }

    /// <summary>All transforms below. Each one comes after those below it.</summary>
    /// <param name="onlyActive">Leaves out children whose own flag is off, with everything below them.</param>
    public static IEnumerable<Transform> GetAllChildren(this Transform transform, bool onlyActive = false)
    {
        foreach (var child in transform.GetDirectChildren(onlyActive))
        {
            foreach (var below in child.GetAllChildren(onlyActive))
                yield return below;
            yield return child;
        }
    }

    /// <summary>
    /// Finds the first transform with a name, from itself downwards: each one comes before those below it. Inactive
    /// ones are included.
    /// </summary>
    public static Transform? FindRecursively(this Transform transform, string? name)
    {
        if (string.IsNullOrWhiteSpace(name))
            return null;
        if (transform.SceneObject.Name == name)
            return transform;
        foreach (var child in transform.GetDirectChildren())
        {
            if (child.FindRecursively(name) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Gives it the position, rotation and scale of its parent.</summary>
    public static void ResetLocal(this Transform transform)
    {
        transform.LocalScale = Vector3.One;
        transform.LocalPosition = Vector3.Zero;
        transform.LocalRotation = Quaternion.Identity;
    }
}
