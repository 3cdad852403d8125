namespace Engine;

/// <summary>
/// Finds components by class or interface, on an object and around it. This works in templates too. A component marked
/// by <see cref="Existence.Destroy"/> is no longer found, but the components of a marked object are.
/// </summary>
public static class ComponentSearch
{
    /// <summary>The first one on this object itself.</summary>
    public static T? Get<T>(this SceneObject o) where T : class
    {
        var components = o.ComponentList;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is T found && !components[i].IsDoomed)
                return found;
        }

        return null;
    }

    public static bool TryGet<T>(this SceneObject o, [NotNullWhen(true)] out T? found) where T : class => (found = o.Get<T>()) is not null;

    public static List<T> GetAll<T>(this SceneObject o) where T : class
    {
        var found = new List<T>();
        o.Collect(found);
        return found;
    }

    /// <summary>The first one on this object or below it, depth first.</summary>
    public static T? GetBelow<T>(this SceneObject o, bool inactive = false) where T : class
    {
        return inactive || Counts(o) ? Search(o) : null;

        T? Search(SceneObject at)
        {
            if (at.Get<T>() is { } own)
                return own;
            foreach (var child in at.ChildList)
            {
                if ((inactive || child.Active) && Search(child) is { } found)
                    return found;
            }

            return null;
        }
    }

    public static List<T> GetAllBelow<T>(this SceneObject o, bool inactive = false) where T : class
    {
        var found = new List<T>();
        o.GetAllBelow(found, inactive);
        return found;
    }

    /// <summary>Adds them to the caller's list, to avoid an allocation for each search.</summary>
    public static void GetAllBelow<T>(this SceneObject o, List<T> into, bool inactive = false) where T : class
    {
        if (inactive || Counts(o))
            Search(o);

        void Search(SceneObject at)
        {
            at.Collect(into);
            foreach (var child in at.ChildList)
            {
                if (inactive || child.Active)
                    Search(child);
            }
        }
    }

    /// <summary>The first one on this object or above it.</summary>
    public static T? GetAbove<T>(this SceneObject o, bool inactive = false) where T : class
    {
        for (var at = o; at is not null; at = at.Parent)
        {
            if ((inactive || Counts(at)) && at.Get<T>() is { } found)
                return found;
        }

        return null;
    }

    public static List<T> GetAllAbove<T>(this SceneObject o, bool inactive = false) where T : class
    {
        var found = new List<T>();
        for (var at = o; at is not null; at = at.Parent)
        {
            if (inactive || Counts(at))
                at.Collect(found);
        }

        return found;
    }

    internal static void Collect<T>(this SceneObject o, List<T> into) where T : class
    {
        foreach (var component in o.ComponentList)
        {
            if (component is T found && !component.IsDoomed)
                into.Add(found);
        }
    }

    // For a template only its own flag counts, because it is in no scene.
    private static bool Counts(SceneObject o) => o.IsTemplate ? o.Active : o.ActiveInScene;
}
