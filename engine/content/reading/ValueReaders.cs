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

    public static ValueReader Of(Type type) => Readers.GetOrAdd(type, Make);

    /// <summary>Looks up what it has read.</summary>
    public static ValueReader Themed(ValueReader read, ThemePart part) => (json, scope) =>
        read(json, scope) is string name && Theme.BuiltIn.Explain(part, name) is { } problem ? scope.Fail(json, problem) : read(json, scope);

    private static ValueReader Make(Type type)
    {
        if (Nullable.GetUnderlyingType(type) is { } value)
        {
            var read = Of(value);
            return (json, scope) => json.ValueKind == JsonValueKind.Null ? null : read(json, scope);
        }

        var reader = Plain(type) ?? (type.IsEnum ? Enumeration(type) : null) ?? Several(type) ?? Thing(type);
        if (type.IsValueType)
            return reader;
        // Whether null is allowed here is checked later.
        return (json, scope) => json.ValueKind == JsonValueKind.Null ? null : reader(json, scope);
    }

    private static ValueReader? Plain(Type type)
    {
        if (type == typeof(string))
            return (json, scope) => json.ValueKind == JsonValueKind.String ? json.GetString() : Wrong(json, scope, "text");
        if (type == typeof(Term))
        {
            return (json, scope) =>
            {
                if (json.ValueKind != JsonValueKind.String)
                    return Wrong(json, scope, "a term, as text");
                scope.Loading.NoteTerm(json.GetString()!, json, scope);
                return new Term(json.GetString()!);
            };
        }

        if (type == typeof(Place))
        {
            return (json, scope) => json.ValueKind == JsonValueKind.String && Place.ByName.TryGetValue(json.GetString()!, out var place)
                ? place : Wrong(json, scope, $"one of \"{string.Join("\", \"", Place.ByName.Keys)}\"");
        }

        if (type == typeof(Length))
        {
            return (json, scope) =>
            {
                if (json.ValueKind == JsonValueKind.Number && json.TryGetSingle(out var units))
                    return new Length(units);
                if (json.ValueKind != JsonValueKind.String)
                    return Wrong(json, scope, "a number, a size of the theme or a part of the parent: \"50%\"");
                var name = json.GetString()!;
                if (name.EndsWith('%') && float.TryParse(name.AsSpan(0, name.Length - 1), CultureInfo.InvariantCulture, out var percent))
                    return new Length(percent / 100, IsShare: true);
                return Theme.BuiltIn.Explain(ThemePart.Size, name) is { } problem ? scope.Fail(json, problem) : new Length(Theme.BuiltIn.Size(name));
            };
        }

        if (type == typeof(Align))
        {
            // The words for a place, such as "top left", work here too.
            var byName = Enumeration(type);
            return (json, scope) => json.ValueKind == JsonValueKind.String && Place.ByName.TryGetValue(json.GetString()!, out var place) && place is { X: { } x, Y: { } y }
                ? (Align)((1 - y) * 6 + x * 2) : byName(json, scope);
        }
        if (type == typeof(bool))
            return (json, scope) => json.ValueKind is JsonValueKind.True or JsonValueKind.False ? json.GetBoolean() : Wrong(json, scope, "true or false");
        if (type == typeof(float))
            return (json, scope) => json.ValueKind == JsonValueKind.Number && json.TryGetSingle(out var number) && float.IsFinite(number) ? number : Wrong(json, scope, "a number");
        if (type == typeof(double))
            return (json, scope) => json.ValueKind == JsonValueKind.Number && json.TryGetDouble(out var number) && double.IsFinite(number) ? number : Wrong(json, scope, "a number");
        if (type == typeof(int))
            return (json, scope) => json.ValueKind == JsonValueKind.Number && json.TryGetInt32(out var number) ? number : Wrong(json, scope, "a whole number");
        if (type == typeof(long))
            return (json, scope) => json.ValueKind == JsonValueKind.Number && json.TryGetInt64(out var number) ? number : Wrong(json, scope, "a whole number");
        if (type == typeof(uint))
            return (json, scope) => json.ValueKind == JsonValueKind.Number && json.TryGetUInt32(out var number) ? number : Wrong(json, scope, "a whole number from 0 on");
        if (type == typeof(ulong))
            return (json, scope) => json.ValueKind == JsonValueKind.Number && json.TryGetUInt64(out var number) ? number : Wrong(json, scope, "a whole number from 0 on");
        if (type == typeof(byte))
            return (json, scope) => json.ValueKind == JsonValueKind.Number && json.TryGetByte(out var number) ? number : Wrong(json, scope, "a whole number from 0 to 255");
        if (type == typeof(short))
            return (json, scope) => json.ValueKind == JsonValueKind.Number && json.TryGetInt16(out var number) ? number : Wrong(json, scope, "a whole number from -32768 to 32767");
        if (type == typeof(ushort))
            return (json, scope) => json.ValueKind == JsonValueKind.Number && json.TryGetUInt16(out var number) ? number : Wrong(json, scope, "a whole number from 0 to 65535");
        if (type == typeof(Vector2))
            return Numbers("[x, y]", 2, 2, n => new Vector2(n[0], n[1]));
        if (type == typeof(Vector3))
            return Numbers("[x, y, z]", 3, 3, n => new Vector3(n[0], n[1], n[2]));
        if (type == typeof(Vector4))
            return Numbers("four numbers: [ … ]", 4, 4, n => new Vector4(n[0], n[1], n[2], n[3]));
        if (type == typeof(Quaternion))
            return Numbers("degrees about the axes: [x, y, z]", 3, 3, n => Angles.FromEuler(new Vector3(n[0], n[1], n[2])));
        if (type == typeof(Rect))
            return Numbers("[x, y, width, height]", 4, 4, n => new Rect(n[0], n[1], n[2], n[3]));
        if (type == typeof(Color))
        {
            const string form = "a colour: \"#RRGGBB\", \"#RRGGBBAA\", a name of the theme, or [r, g, b, a] from 0 to 1";
            var numbers = Numbers(form, 3, 4, n => new Color(n[0], n[1], n[2], n.Length > 3 ? n[3] : 1));
            return (json, scope) => json.ValueKind != JsonValueKind.String ? numbers(json, scope)
                : Color.TryParse(json.GetString(), out var color) ? color
                : Theme.BuiltIn.Explain(ThemePart.Color, json.GetString()!) is null ? Theme.BuiltIn.ColorOf(json.GetString()!)
                : Wrong(json, scope, form);
        }

        if (type == typeof(LayerMask))
        {
            const string form = "a list of layers from 0 to 31, \"all\" or \"default\"";
            return (json, scope) => json.ValueKind switch
            {
                JsonValueKind.String when json.ValueEquals("all"u8) => LayerMask.All,
                JsonValueKind.String when json.ValueEquals("default"u8) => LayerMask.Default,
                JsonValueKind.Array => ReadLayers(json, out var bits) ? new LayerMask(bits) : Wrong(json, scope, form),
                _ => Wrong(json, scope, form),
            };
        }

        if (type == typeof(Ease))
        {
            return (json, scope) =>
                json.ValueKind == JsonValueKind.Array ? Of(typeof(Curve))(json, scope) is Curve curve ? Ease.By(curve.At) : Scope.Failed
                : json.ValueKind == JsonValueKind.String && Ease.ByName.TryGetValue(json.GetString()!, out var ease) ? ease
                : Wrong(json, scope, $"one of {string.Join(", ", Ease.ByName.Keys)}, or the keys of a curve");
        }

        if (type == typeof(TimeSpan))
        {
            return (json, scope) => json.ValueKind == JsonValueKind.String && TimeSpan.TryParseExact(json.GetString(), "c", CultureInfo.InvariantCulture, out var span)
                ? span : Wrong(json, scope, "a duration: \"hours:minutes:seconds\", with \"days.\" before it if need be");
        }

        if (type == typeof(DateTime))
        {
            return (json, scope) => json.ValueKind == JsonValueKind.String && json.TryGetDateTime(out var date) && date.Kind == DateTimeKind.Utc
                ? date : Wrong(json, scope, "a moment: \"2030-12-31T18:00:00Z\"");
        }

        return null;
    }

    private static ValueReader Numbers(string form, int fewest, int most, Func<float[], object> make) => (json, scope) =>
    {
        if (json.ValueKind != JsonValueKind.Array || json.GetArrayLength() < fewest || json.GetArrayLength() > most)
            return Wrong(json, scope, form);
        var numbers = new float[json.GetArrayLength()];
        var i = 0;
        foreach (var item in json.EnumerateArray())
        {
            if (item.ValueKind != JsonValueKind.Number || !item.TryGetSingle(out var number) || !float.IsFinite(number))
                return Wrong(item, scope, "a number");
            numbers[i++] = number;
        }

        return make(numbers);
    };

    private static bool ReadLayers(JsonElement json, out uint bits)
    {
        bits = 0;
        foreach (var item in json.EnumerateArray())
        {
            if (item.ValueKind != JsonValueKind.Number || !item.TryGetInt32(out var layer) || layer is < 0 or > 31)
                return false;
            bits |= 1u << layer;
        }

        return true;
    }

    private static ValueReader Enumeration(Type type)
    {
        var names = Enum.GetNames(type);
        var values = names.ToDictionary(name => name, name => Enum.Parse(type, name));
        var isFlags = type.IsDefined(typeof(FlagsAttribute), false);
        return (json, scope) =>
        {
            if (json.ValueKind == JsonValueKind.String && values.TryGetValue(json.GetString()!, out var value))
                return value;
            if (!isFlags)
                return json.ValueKind == JsonValueKind.String ? Unknown(json, json.GetString()!, scope) : Wrong(json, scope, $"one of {string.Join(", ", names)}");
            if (json.ValueKind is not (JsonValueKind.Array or JsonValueKind.String))
                return Wrong(json, scope, $"a list of {string.Join(", ", names)}");
            var words = json.ValueKind == JsonValueKind.String
                ? json.GetString()!.Split('|', StringSplitOptions.TrimEntries)
                : [.. json.EnumerateArray().Select(item => item.ValueKind == JsonValueKind.String ? item.GetString()! : item.GetRawText())];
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

    private static ValueReader? Several(Type type)
    {
        if (type.IsSZArray)
        {
            var item = type.GetElementType()!;
            return (json, scope) =>
            {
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

        if (form != typeof(Dictionary<,>))
            return null;
        return (json, scope) =>
        {
            if (json.ValueKind != JsonValueKind.Object)
                return Wrong(json, scope, $"{{ … }} from {arguments[0].Spoken()} to {arguments[1].Spoken()}");
            var map = (IDictionary)Activator.CreateInstance(type)!;
            foreach (var entry in json.EnumerateObject())
            {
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
        if (IsReferred(type))
            return scope.Refer(entry.Value, text, type);
        if (type.IsEnum ? Enum.GetNames(type).Contains(text) : long.TryParse(text, CultureInfo.InvariantCulture, out _))
            return type.IsEnum ? Enum.Parse(type, text) : Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        return scope.Fail(entry.Value, $"has the key '{text}', which is no {type.Spoken()}.{(type.IsEnum ? Words.Near(text, Enum.GetNames(type)) : "")}");
    }

    private static List<object?>? ReadItems(JsonElement json, Scope scope, Type type)
    {
        if (json.ValueKind != JsonValueKind.Array)
        {
            Wrong(json, scope, $"a list of {type.Spoken()}: [ … ]");
            return null;
        }

        var read = Of(type);
        var mayNameFolders = IsReferred(type);
        var items = new List<object?>(json.GetArrayLength());
        foreach (var item in json.EnumerateArray())
        {
            if (mayNameFolders && JsonMarshal.GetRawUtf8Value(item).EndsWith("/*\""u8))
            {
                items.AddRange(scope.ReferAll(item, type));
                continue;
            }

            var value = read(item, scope);
            if (value != Scope.Failed)
                items.Add(value);
        }

        return items;
    }

    /// <summary>Reads references, records, and types that can be either.</summary>
    private static ValueReader Thing(Type type)
    {
        if (type.IsAssignableTo(typeof(IAssetRef)))
            return (json, scope) => json.ValueKind == JsonValueKind.String ? scope.ReadAssetRef(json, type) : Wrong(json, scope, "an address");
        if (type.IsAssignableTo(typeof(IWired)))
            return EventReader.Of(type);
        if (type == typeof(Curve))
        {
            var keys = Of(typeof(Curve.Key[]));
            return (json, scope) => keys(json, scope) is Curve.Key[] read ? new Curve(read) : Scope.Failed;
        }

        if (!type.IsInterface && IsReferred(type))
            return (json, scope) => json.ValueKind == JsonValueKind.String ? scope.Refer(json, json.GetString()!, type) : Wrong(json, scope, $"the address of a {type.Spoken()}");

        return (json, scope) =>
        {
            if (json.ValueKind == JsonValueKind.String && IsReferred(type))
                return scope.Refer(json, json.GetString()!, type);
            if (json.ValueKind == JsonValueKind.Array && type.IsValueType)
                return ReadInOrder(json, scope, type);
            if (json.ValueKind != JsonValueKind.Object)
                return Wrong(json, scope, $"{{ … }} with the fields of {type.Spoken()}");
            var chosen = type;
            var isTagged = !type.IsSealed && json.TryGetProperty("type"u8, out _) && (type.IsAbstract || AuthoredType.Of(type).Find("type"u8, 0) < 0);
            if (isTagged)
                chosen = scope.FindType(json.GetProperty("type"u8), type);
            else if (type.IsAbstract)
                return scope.Fail(json, $"needs a \"type\": which {type.Spoken()} it is.");
            if (chosen is null)
                return Scope.Failed;
            if (isTagged && AuthoredType.Of(chosen).Find("type"u8, 0) >= 0)
                return scope.Fail(json, $"{chosen.Spoken()} has a field 'type' of its own, where this \"type\" names the class. Give the field another name in content: [Authored(\"…\")].");
            var record = AuthoredType.Of(chosen).New();
            scope.Fill(record, json, isTagged ? ["type"] : []);
            return record;
        };
    }

    private static bool IsReferred(Type type) =>
        type.IsInterface || type == typeof(object) || type.IsAssignableTo(typeof(Asset)) || type.IsAssignableTo(typeof(ISceneThing)) || type.IsAssignableTo(typeof(IAssetRef));

    /// <summary>Structures can be written without keys: [1, 2] for a range.</summary>
    private static object ReadInOrder(JsonElement json, Scope scope, Type type)
    {
        var plan = AuthoredType.Of(type);
        if (json.GetArrayLength() > plan.Fields.Count)
            return Wrong(json, scope, $"[{string.Join(", ", plan.Fields.Select(field => field.Key))}]");
        var record = plan.New();
        var i = 0;
        foreach (var item in json.EnumerateArray())
            scope.Fill(record, plan.Fields[i++], item);
        return record;
    }

    private static object Wrong(JsonElement json, Scope scope, string wanted)
    {
        var text = json.GetRawText();
        return scope.Fail(json, $"should be {wanted}, but is {(text.Length > 40 ? text[..40] + " …" : text)}.");
    }
}
