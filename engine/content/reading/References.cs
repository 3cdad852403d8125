/*
 * Splits the written references, then finds objects by their path and components by their type or
 * name. Callers usually run Split first, FindObject for the path, and Pick for the object or
 * component at its end. Nothing is reported here: a failed search returns null, and the caller
 * reports the text from "problem" or Explain at the right place.
 */
namespace Engine.Reading;

/// <summary>
/// Finds what texts in content refer to: "address" or "address:Component"; inside a tree "path/below:Component". If
/// there are several components of one type, "BoxCollider[1]" is the second.
/// </summary>
internal static class References
{
    /// <summary>
    /// ":Health" gives an empty path, which stands for the object itself. Without a colon the
    /// component is null, which lets Pick choose by type alone.
    /// </summary>
    public static (string Path, string? Component) Split(string text)
    {
        var colon = text.LastIndexOf(':');
        return colon < 0 ? (text, null) : (text[..colon], text[(colon + 1)..]);
    }

    /// <summary>The first object of the wanted type in a file, or a component on it.</summary>
    public static object? Pick(object[] contents, string? component, Type wanted)
    {
        // Only the roots in the list and their own components are searched, never their children.
        foreach (var thing in contents)
        {
            if (component is null && wanted.IsInstanceOfType(thing))
                return thing;
            if (thing is SceneObject root && PickComponent(root, component, wanted) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>
    /// Builds the message for a Pick that found nothing. It needs at least one item in "contents",
    /// as it describes the first.
    /// </summary>
    public static string Explain(string place, object[] contents, string? component, Type wanted)
    {
        var holds = contents[0] is SceneObject root
            ? $"an object with {string.Join(", ", root.ComponentList.Select(one => one.GetType().Name))}"
            : $"a {contents[0].GetType().Spoken()}";
        return $"should lead to a {(component is null || component == wanted.Name ? "" : component + " that is a ")}{wanted.Spoken()}, but {place} is {holds}.";
    }

    /// <summary>The object itself for an empty path.</summary>
    public static SceneObject? FindObject(SceneObject root, string path, out string problem)
    {
        problem = "";
        return path.Length == 0 ? root : FindObject(root.ChildList, path, root.Name, out problem);
    }

    public static SceneObject? FindObject(List<SceneObject> among, string path, string above, out string problem)
    {
        problem = "";
        SceneObject? at = null;
        foreach (var name in path.Split('/'))
        {
            // Collects all matches instead of taking the first, because an ambiguous name has to
            // be an error.
            var found = among.FindAll(child => child.Name == name);
            if (found.Count != 1)
            {
                problem = found.Count > 1
                    ? $"{above} has {found.Count} objects '{name}'; a reference needs a name of its own."
                    : $"{above} has no object '{name}'.{Words.Near(name, among.Select(child => child.Name))}";
                return null;
            }

            at = found[0];
            above = name;
            among = at.ChildList;
        }

        return at;
    }

    private static SceneComponent? PickComponent(SceneObject root, string? text, Type wanted)
    {
        // For "BoxCollider[1]" the bracket is at 11 and the length is 14, so one character is
        // parsed and one match skipped. If there is no number in the brackets, the whole text is
        // taken as the name.
        var (name, skipped) = text is [.., ']'] && text.IndexOf('[') is > 0 and var bracket && int.TryParse(text.AsSpan(bracket + 1, text.Length - bracket - 2), out var index)
            ? (text[..bracket], index)
            : (text, 0);
        foreach (var component in root.ComponentList)
        {
            var fits = wanted.IsInstanceOfType(component);
            // Only matches count down "skipped". With a name, the chosen component must also be of
            // the wanted type; if it isn't, the search ends with null instead of trying the next.
            if ((name is null ? fits : IsCalled(component.GetType(), name)) && skipped-- == 0)
                return fits ? component : null;
        }

        return null;
    }

    /// <summary>Whether the type or one of its base classes has this name.</summary>
    private static bool IsCalled(Type type, string name)
    {
        // A base class's name matches too, so an index counts components of different derived
        // types together.
        for (var level = type; level is not null; level = level.BaseType)
        {
            if (level.Name == name)
                return true;
        }

        return false;
    }
}
