/*
 * Turns the type names written in content into .NET types. The constructor groups the types of the
 * engine's assembly and of the given assemblies by short name. Find looks a name up there for the
 * type wanted at that place and remembers what it found; Search does the work and calls Find again
 * for the arguments of a generic name. A failure returns null with a message that says why.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine.Reading;

/// <summary>The types that content can name, by their short names. Files can't create objects of any other type.</summary>
internal sealed class ContentTypes
{
    private readonly Dictionary<string, List<Type>> _byName = [];
    /// <summary>
    /// Holds successes only. A failed name is searched again, which builds its message anew.
    /// </summary>
    private readonly Dictionary<(string Name, Type Wanted), Type> _found = [];

    public ContentTypes(IEnumerable<Assembly> assemblies)
    {
        foreach (var type in assemblies.Prepend(typeof(Content).Assembly).Distinct().SelectMany(assembly => assembly.GetTypes()))
        {
            // Leaves out what content can't create: interfaces, static classes (abstract and
            // sealed at once), enums, delegates and types whose names start with '<'. Other
            // abstract classes stay, so that Search can call them abstract instead of unknown.
            if (type.IsInterface || type.IsAbstract && type.IsSealed || type.IsEnum || type.IsAssignableTo(typeof(Delegate)) || type.Name[0] == '<')
                continue;
            var name = type.Name.Split('`')[0];
            if (!_byName.TryGetValue(name, out var same))
                _byName[name] = same = new(1);
            same.Add(type);
        }

        Transforms = [.. _byName.Values.SelectMany(types => types)
            .Where(type => type.IsSubclassOf(typeof(Transform)) && !type.IsAbstract).OrderBy(type => type.FullName, StringComparer.Ordinal)];
    }

    /// <summary>The types derived from <see cref="Transform"/>.</summary>
    public IReadOnlyList<Type> Transforms { get; }

    public IEnumerable<Type> ClassesOf(Type wanted) => _byName.Values.SelectMany(types => types)
        .Where(type => !type.IsAbstract && !type.IsGenericTypeDefinition && type.IsAssignableTo(wanted)).OrderBy(type => type.FullName, StringComparer.Ordinal);

    /// <summary>
    /// Finds a type that is assignable to the wanted one. If two types have the same short name, the file has to give
    /// the full name.
    /// </summary>
    public Type? Find(string name, Type wanted, out string problem)
    {
        problem = "";
        if (_found.TryGetValue((name, wanted), out var known))
            return known;
        if (Search(name, wanted, out problem) is { } found)
            return _found[(name, wanted)] = found;
        return null;
    }

    private Type? Search(string name, Type wanted, out string problem)
    {
        problem = "";
        var arguments = Type.EmptyTypes;
        var bracket = name.IndexOf('<');
        if (bracket > 0 && name[^1] == '>')
        {
            // EntityQuantity<CurrencyConfig>: one or more type arguments, which can't be generic themselves.
            var words = name[(bracket + 1)..^1].Split(',', StringSplitOptions.TrimEntries);
            arguments = new Type[words.Length];
            for (var i = 0; i < words.Length; i++)
            {
                // An inner '<' becomes a space, so A<B<C>> looks up "B C>" and reports it as
                // unknown instead of searching deeper. Arguments are wanted as object, so their
                // kind is limited only by what content can fill.
                if (Find(words[i].Replace('<', ' '), typeof(object), out problem) is not { } argument)
                    return null;
                arguments[i] = argument;
            }

            name = name[..bracket];
        }

        var fitting = new List<Type>();
        Type? other = null;
        foreach (var type in _byName.GetValueOrDefault(name[(name.LastIndexOfAny(['.', '+']) + 1)..]) ?? [])
        {
            // A name with a dot must equal the full name, which separates types that share a short
            // one. The number of type arguments must match too, so Box and Box<T> don't compete.
            if (type.FullName != name && name.Contains('.') || type.GetGenericArguments().Length != arguments.Length)
                continue;
            var closed = arguments.Length > 0 ? Close(type, arguments) : type;
            if (closed is null)
                continue;
            // Remembered even if it doesn't fit, so that the message can tell an unsuitable type
            // from an unknown name.
            other = closed;
            if (!closed.IsAbstract && closed.IsAssignableTo(wanted) && IsFilledByContent(closed))
                fitting.Add(closed);
        }

        if (fitting.Count == 1)
            return fitting[0];
        problem = fitting.Count > 1
            ? $"'{name}' could be {string.Join(" or ", fitting.Select(type => type.FullName))}. Write the whole name."
            : other is not null
                ? $"{other.Spoken()} can't stand here: {(other.IsAbstract ? "it is abstract" : $"it is no {wanted.Spoken()}")}."
                : $"There is no type '{name}'.{Words.Near(name, Known(wanted))}";
        return null;
    }

    private static Type? Close(Type type, Type[] arguments)
    {
        try
        {
            return type.MakeGenericType(arguments);
        }
        catch (ArgumentException)
        {
            // The type arguments break the type's constraints.
            return null;
        }
    }

    private IEnumerable<string> Known(Type wanted) =>
        _byName.Where(pair => pair.Value.Exists(type => !type.IsAbstract && type.IsAssignableTo(wanted))).Select(pair => pair.Key);

    /// <summary>
    /// Assets, scene components and structs pass whatever their constructors are. Any other class
    /// needs a constructor without parameters, which may be private.
    /// </summary>
    private static bool IsFilledByContent(Type type) =>
        type.IsAssignableTo(typeof(Asset)) || type.IsAssignableTo(typeof(SceneComponent))
        || type.IsValueType || !type.IsDefined(typeof(CompilerGeneratedAttribute)) && type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, Type.EmptyTypes) is not null;
}
