namespace Engine;

/// <summary>
/// Finds components by class or interface, from an object on. Works in templates too. A component that is marked by
/// <see cref="Existence.Destroy"/> is no longer found; in an object that dies all others still are.
/// </summary>
public static class ComponentSearch
{
    /// <summary>The first one on this very object.</summary>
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

    /// <summary>The first one here or below, this object first, then depth first.</summary>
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

    /// <summary>Adds to a list of the caller's, for callers that ask often.</summary>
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

    /// <summary>The first one here or above.</summary>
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

    // A template counts as active where its own flag says so: it is asked for components as a scene object is.
    private static bool Counts(SceneObject o) => o.IsTemplate ? o.Active : o.ActiveInScene;
}
