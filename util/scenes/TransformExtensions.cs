using Engine;

namespace Corestone.Runtime;

/// <summary>Walks the tree around a transform. Sequences are made while they are walked.</summary>
public static class TransformExtensions
{
    /// <summary>So many levels up: 0 is the transform itself, above the root there is none.</summary>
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

    /// <param name="onlyActive">Passes over children whose own flag is off.</param>
    public static IEnumerable<Transform> GetDirectChildren(this Transform transform, bool onlyActive = false)
    {
        for (var i = 0; i < transform.ChildCount; i++)
        {
            var child = transform.Child(i);
            if (!onlyActive || child.SceneObject.Active)
                yield return child;
        }
    }

    /// <summary>Everything below, each child after all that is below it.</summary>
    /// <param name="onlyActive">Passes over children whose own flag is off, with all below them.</param>
    public static IEnumerable<Transform> GetAllChildren(this Transform transform, bool onlyActive = false)
    {
        foreach (var child in transform.GetDirectChildren(onlyActive))
        {
            foreach (var below in child.GetAllChildren(onlyActive))
                yield return below;
            yield return child;
        }
    }

    /// <summary>The first of this name, itself included, each before what is below it; inactive ones too.</summary>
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

    /// <summary>Onto its parent's place, unturned, in its own size.</summary>
    public static void ResetLocal(this Transform transform)
    {
        transform.LocalScale = Vector3.One;
        transform.LocalPosition = Vector3.Zero;
        transform.LocalRotation = Quaternion.Identity;
    }
}
