using Corestone.Runtime;
using Engine;
using Vortane.Core;

namespace Gallery;

/// <summary>
/// Lists the keys that content can set for a type. They come from the content reader itself: it gets a wrong value for
/// every key, and its errors say what is expected.
/// </summary>
public static class ContentKeys
{
    private static readonly Content Nothing = Open("{}");

    /// <summary>All types that a file can name: assets and components.</summary>
    public static IEnumerable<string> Types => Nothing.ClassesOf<Asset>().Concat(Nothing.ClassesOf<SceneComponent>()).Select(type => type.Name).Order();

    /// <returns>A line for each key: its name, its default, and the values that it accepts.</returns>
    public static IEnumerable<string> Of(string name)
    {
        var types = Nothing.ClassesOf<object>().Where(type => type.Name == name).ToArray();
        return types.Length > 0 ? types.SelectMany(Of) : [$"Nothing is known of '{name}'. Without a name all types are listed."];
    }

    private static IEnumerable<string> Of(Type type)
    {
        var plan = AuthoredType.Of(type);
        var (missing, wrong) = (Ask(type, []), Ask(type, plan.Fields));
        return plan.Fields.Select(field =>
            $"{field.Key,-28} {(missing.ContainsKey(field.Key) ? "needed" : Show(field.Get(plan.New()))),-12} {wrong.GetValueOrDefault(field.Key, "true or false")}").Prepend($"{type}:");
    }

    private static string Show(object? value) => value switch
    {
        bool isOn => isOn ? "true" : "false",
        string or IFormattable => FormattableString.Invariant($"{value}").Replace('<', '[').Replace('>', ']'),
        _ => "",
    };

    /// <summary>The reader's error for each key that is missing, or set to true.</summary>
    private static Dictionary<string, string> Ask(Type type, IReadOnlyList<AuthoredField> set)
    {
        var keys = string.Join(", ", set.Select(field => $"\"{field.Key}\": true"));
        var (text, path) = type.IsAssignableTo(typeof(Asset)) ? ($$"""{ "type": "{{type}}", {{keys}} }""", "")
            : type.IsAssignableTo(typeof(SceneComponent)) ? ($$"""{ "components": [{ "type": "{{type}}", {{keys}} }] }""", "components[0].")
            : ($$"""{ "type": "Holder<{{type}}>", "held": { {{keys}} } }""", "held.");
        return Open(text).Check().Where(error => error.Path.StartsWith(path, StringComparison.Ordinal))
            .ToDictionary(error => error.Path[path.Length..], error => error.Message.Replace("should be ", "").Replace(", but is true", "").TrimEnd('.'));
    }

    private static Content Open(string text) =>
        new([new ContentTexts { ["asked.json"] = text }], typeof(GameWorld).Assembly, typeof(IIdentifiable<>).Assembly, typeof(ContentKeys).Assembly);

    private sealed class Holder<T> : Asset
    {
        [Authored] public T? Held;
    }
}
