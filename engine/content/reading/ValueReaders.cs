/*
 * Turns parsed JSON into the .NET values that content describes. Of keeps one reader per type;
 * Create builds a missing one by trying plain values, enumerations, collections and finally
 * references or records. Readers of collections look up those of their items while reading, so
 * nested values go through the same table. An error is reported to the Scope and comes back as
 * Scope.Failed. Collections leave out what failed and read on, so one pass can report several
 * errors.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace Engine.Reading;

/// <summary>Reads a value of one type. After an error, which it has reported, it returns <see cref="Scope.Failed"/>.</summary>
internal delegate object? ValueReader(JsonElement json, Scope scope);

/// <summary>The readers for all types that content can contain.</summary>
internal static class ValueReaders
{
    private static readonly ConcurrentDictionary<Type, ValueReader> Readers = new();

    /// <summary>
    /// Create may call Of again for another type, which works because ConcurrentDictionary runs it
    /// outside its locks. Two threads can both create a reader, but only one is kept; readers hold
    /// no state of a single read, so either would do.
    /// </summary>
    public static ValueReader Of(Type type) => Readers.GetOrAdd(type, Create);

    /// <summary>Reads a name and checks that the theme has it.</summary>
    public static ValueReader Themed(ValueReader read, ThemePart part) => (json, scope) =>
    {
        // Anything but text, such as null, passes through without the check.
        var value = read(json, scope);
        return value is string name && Theme.BuiltIn.Explain(part, name) is { } problem ? scope.Fail(json, problem) : value;
    };

    private static ValueReader Create(Type type)
    {
        if (Nullable.GetUnderlyingType(type) is { } value)
        {
            // Null is handled here, because the reader of the value type itself gets no such
            // wrapper below.
            var read = Of(value);
            return (json, scope) => json.ValueKind == JsonValueKind.Null ? null : read(json, scope);
        }

        // The order matters: ReferenceOrRecord accepts whatever is left, so it must come last, or
        // arrays and lists would be read as records.
        var reader = PlainReaders.Find(type) ?? (type.IsEnum ? Enumeration(type) : null) ?? Collection(type) ?? ReferenceOrRecord(type);
        if (type.IsValueType)
            return reader;
        // Whether null is allowed here is checked later.
        return (json, scope) => json.ValueKind == JsonValueKind.Null ? null : reader(json, scope);
    }

    /// <summary>Reads a value of an enumeration by its name. Flags can be combined.</summary>
    public static ValueReader Enumeration(Type type)
    {
        var names = Enum.GetNames(type);
        // Names must match exactly, including case. Looking them up here also refuses "3", which
        // Enum.Parse would accept as a number.
        var values = names.ToDictionary(name => name, name => Enum.Parse(type, name));
        var isFlags = type.IsDefined(typeof(FlagsAttribute), false);
        return (json, scope) =>
        {
            if (json.ValueKind == JsonValueKind.String && values.TryGetValue(json.GetString()!, out var value))
                return value;
            if (!isFlags)
            {
                return json.ValueKind == JsonValueKind.String
                    ? Unknown(json, json.GetString()!, scope)
                    : scope.FailExpecting(json, $"one of {string.Join(", ", names)}");
            }

            if (json.ValueKind is not (JsonValueKind.Array or JsonValueKind.String))
                return scope.FailExpecting(json, $"a list of {string.Join(", ", names)}");
            // Flags come as "A | B" or ["A", "B"]. An item that isn't text keeps its raw form, so
            // that the error can quote it.
            var words = json.ValueKind == JsonValueKind.String
                ? json.GetString()!.Split('|', StringSplitOptions.TrimEntries)
                : [.. json.EnumerateArray().Select(item => item.ValueKind == JsonValueKind.String ? item.GetString()! : item.GetRawText())];
            // Names worth 1 and 4 give 5, a repeated name changes nothing, and an empty list gives
            // 0. One unknown word fails the whole value.
            var bits = 0L;
            foreach (var word in words)
            {
                if (!values.TryGetValue(word, out value))
                    return Unknown(json, word, scope);
                bits |= ((IConvertible)value).ToInt64(null);
            }

            return Enum.ToObject(type, bits);
        };

        object Unknown(JsonElement json, string word, Scope scope) =>
            scope.Fail(json, $"{type.Spoken()} has no '{word}'. It has {string.Join(", ", names)}.");
    }

    private static ValueReader? Collection(Type type)
    {
        if (type.IsSZArray)
        {
            var item = type.GetElementType()!;
            return (json, scope) =>
            {
                // Null means that the JSON was no list, which ReadItems has already reported.
                // Failed items are missing from the result: of three with one bad, the array has
                // two.
                if (ReadItems(json, scope, item) is not { } items)
                    return Scope.Failed;
                var array = Array.CreateInstance(item, items.Count);
                for (var i = 0; i < items.Count; i++)
                    array.SetValue(items[i], i);
                return array;
            };
        }

        if (!type.IsGenericType)
            return null;
        var form = type.GetGenericTypeDefinition();
        var arguments = type.GetGenericArguments();
        // An array implements all three interfaces, so they share its reader.
        if (form == typeof(IReadOnlyList<>) || form == typeof(IEnumerable<>) || form == typeof(IReadOnlyCollection<>))
            return Of(arguments[0].MakeArrayType());
        if (form == typeof(List<>))
        {
            return (json, scope) =>
            {
                if (ReadItems(json, scope, arguments[0]) is not { } items)
                    return Scope.Failed;
                var list = (IList)Activator.CreateInstance(type)!;
                foreach (var item in items)
                    list.Add(item);
                return list;
            };
        }

        // Other generic types aren't refused here; null lets Create go on to ReferenceOrRecord.
        if (form != typeof(Dictionary<,>))
            return null;
        return (json, scope) =>
        {
            if (json.ValueKind != JsonValueKind.Object)
                return scope.FailExpecting(json, $"{{ … }} from {arguments[0].Spoken()} to {arguments[1].Spoken()}");
            var map = (IDictionary)Activator.CreateInstance(type)!;
            foreach (var entry in json.EnumerateObject())
            {
                // Key and value are both read before either is checked, so an entry can report
                // errors in both. If a key occurs twice, the last good value wins.
                var key = ReadKey(entry, arguments[0], scope);
                var value = Of(arguments[1])(entry.Value, scope);
                if (key != Scope.Failed && value != Scope.Failed)
                    map[key] = value;
            }

            return map;
        };
    }

    // In a file, keys are always text, whatever their type is.
    private static object ReadKey(JsonProperty entry, Type type, Scope scope)
    {
        var text = entry.Name;
        if (type == typeof(string))
            return text;
        // A key is bare text without a JsonElement of its own, so the entry's value is passed in
        // its place.
        if (IsReference(type))
            return scope.Resolve(entry.Value, text, type);
        // Enumeration keys must be declared names. Other keys must be whole numbers: "12" passes,
        // "1.5" doesn't, whatever the number type.
        if (type.IsEnum ? Enum.GetNames(type).Contains(text) : long.TryParse(text, CultureInfo.InvariantCulture, out _))
            return type.IsEnum ? Enum.Parse(type, text) : Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        return scope.Fail(entry.Value, $"has the key '{text}', which is no {type.Spoken()}.{(type.IsEnum ? Words.Near(text, Enum.GetNames(type)) : "")}");
    }

    /// <summary>
    /// Returns null only if the JSON is no list. Otherwise failed items are left out, while items
    /// that are null stay.
    /// </summary>
    private static List<object?>? ReadItems(JsonElement json, Scope scope, Type type)
    {
        if (json.ValueKind != JsonValueKind.Array)
        {
            scope.FailExpecting(json, $"a list of {type.Spoken()}: [ … ]");
            return null;
        }

        var read = Of(type);
        var mayNameFolders = IsReference(type);
        // Only a starting size, since one folder entry can add many items.
        var items = new List<object?>(json.GetArrayLength());
        foreach (var item in json.EnumerateArray())
        {
            if (mayNameFolders && JsonMarshal.GetRawUtf8Value(item).EndsWith("/*\""u8))
            {
                items.AddRange(scope.ResolveFolder(item, type));
                continue;
            }

            var value = read(item, scope);
            if (value != Scope.Failed)
                items.Add(value);
        }

        return items;
    }

    /// <summary>Reads references, records, and types that can be either.</summary>
    private static ValueReader ReferenceOrRecord(Type type)
    {
        // Must precede the test with IsReference, which is true for these types too and would send
        // them to Resolve.
        if (type.IsAssignableTo(typeof(IAssetRef)))
        {
            return (json, scope) => json.ValueKind == JsonValueKind.String
                ? scope.ReadAssetRef(json, type)
                : scope.FailExpecting(json, "an address");
        }

        if (type.IsAssignableTo(typeof(IWired)))
            return EventReader.Of(type);
        if (type == typeof(Curve))
        {
            var keys = Of(typeof(Curve.Key[]));
            // Failed needs no new report if the reader of the keys has failed, as that one has
            // reported it.
            return (json, scope) => keys(json, scope) is Curve.Key[] read ? new Curve(read) : Scope.Failed;
        }

        // These can only be named by address. Interfaces go on to the last reader, because content
        // can also build an object for them with a "type".
        if (!type.IsInterface && IsReference(type))
        {
            return (json, scope) => json.ValueKind == JsonValueKind.String
                ? scope.Resolve(json, json.GetString()!, type)
                : scope.FailExpecting(json, $"the address of a {type.Spoken()}");
        }

        return (json, scope) =>
        {
            if (json.ValueKind == JsonValueKind.String && IsReference(type))
                return scope.Resolve(json, json.GetString()!, type);
            if (json.ValueKind == JsonValueKind.Array && type.IsValueType)
                return ReadInOrder(json, scope, type);
            if (json.ValueKind != JsonValueKind.Object)
                return scope.FailExpecting(json, $"{{ … }} with the fields of {type.Spoken()}");
            var chosen = type;
            // "type" names a class only if the declared type can have subclasses and has no field
            // "type" itself. An abstract type can't be created, so there it names the class
            // regardless.
            var isTagged = !type.IsSealed && json.TryGetProperty("type"u8, out _) && (type.IsAbstract || AuthoredType.Of(type).Find("type"u8, 0) < 0);
            if (isTagged)
                chosen = scope.FindType(json.GetProperty("type"u8), type);
            else if (type.IsAbstract)
                return scope.Fail(json, $"needs a \"type\": which {type.Spoken()} it is.");
            // Adds no report, so it relies on FindType having made one.
            if (chosen is null)
                return Scope.Failed;
            // The class found may have a field "type" although the declared type has none; the
            // word would then mean two things.
            if (isTagged && AuthoredType.Of(chosen).Find("type"u8, 0) >= 0)
                return scope.Fail(json, $"{chosen.Spoken()} has a field 'type' of its own, where this \"type\" names the class. Give the field another name in content: [Authored(\"…\")].");
            var record = AuthoredType.Of(chosen).New();
            // "type" is passed along only where it named the class; otherwise it is an ordinary
            // field.
            scope.Fill(record, json, isTagged ? ["type"] : []);
            return record;
        };
    }

    /// <summary>
    /// Decides where text counts as an address: for values, for dictionary keys and for folders in
    /// lists.
    /// </summary>
    private static bool IsReference(Type type) =>
        type.IsInterface || type == typeof(object) || type.IsAssignableTo(typeof(Asset)) || type.IsAssignableTo(typeof(ISceneThing)) || type.IsAssignableTo(typeof(IAssetRef));

    /// <summary>Structures can be written without keys: [1, 2] for a range.</summary>
    private static object ReadInOrder(JsonElement json, Scope scope, Type type)
    {
        var plan = AuthoredType.Of(type);
        // Fewer items than fields are allowed: [1, 2] for three fields sets the first two and
        // leaves the third as New made it.
        if (json.GetArrayLength() > plan.Fields.Count)
            return scope.FailExpecting(json, $"[{string.Join(", ", plan.Fields.Select(field => field.Key))}]");
        var record = plan.New();
        var i = 0;
        // Items are matched by position, so the order of plan.Fields is part of the format of
        // content.
        foreach (var item in json.EnumerateArray())
            scope.Fill(record, plan.Fields[i++], item);
        return record;
    }
}
