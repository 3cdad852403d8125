using System.Collections;
using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Engine;

/// <summary>
/// The format in which all records are stored and sent: public fields and properties with their names, enumerations as
/// numbers, or as names if they are keys. Content files have their own rules.
/// </summary>
public static class Json
{
    private static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        PropertyNameCaseInsensitive = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowReadingFromString | JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new DateConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { Loosen, RefuseGaps } },
    };

    /// <summary>Writes a value. If T is object, all members of its actual type are written.</summary>
    public static string Write<T>(T value) => JsonSerializer.Serialize(value, Options);

    /// <summary>Reads a value; an empty text gives the default. Any error in the text causes a <see cref="JsonException"/>.</summary>
    public static T? Read<T>(string? text)
    {
        if (string.IsNullOrWhiteSpace(text))
            return default;
        try
        {
            return JsonSerializer.Deserialize<T>(text, Options);
        }
        catch (Exception failure) when (failure is not (JsonException or NotSupportedException))
        {
            // Thrown by a constructor that rejects its arguments, which also means that the text is wrong.
            throw new JsonException($"The text can't be read as {typeof(T).Name}: {failure.Message}", failure);
        }
    }

    private static void Loosen(JsonTypeInfo type)
    {
        foreach (var member in type.Properties)
        {
            // Records get new members over time. Those that an older record lacks keep their defaults.
            member.IsRequired = false;
            // Everything that is written is also read, even properties without a public setter.
            if (member.Set is null && StoreOf(member) is { } store)
                member.Set = store.SetValue;
        }
    }

    /// <summary>No list of records is ever written with a gap, so readers need not expect one.</summary>
    private static void RefuseGaps(JsonTypeInfo type)
    {
        if (type.ElementType is { IsClass: true } element && element != typeof(string) && element != typeof(object))
            type.OnDeserialized = ThrowIfIncomplete;
    }

    private static void ThrowIfIncomplete(object list)
    {
        foreach (var record in list is IDictionary map ? map.Values : (IEnumerable)list)
        {
            if (record is null)
                throw new JsonException("A list has an entry without content.");
        }
    }

    private static FieldInfo? StoreOf(JsonPropertyInfo member) => member.AttributeProvider switch
    {
        FieldInfo field => field,
        PropertyInfo property => property.DeclaringType!.GetField(
            $"<{property.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic),
        _ => null,
    };

    /// <summary>UTC stays UTC and local times keep their offset. The minimum stands for "never" and is the same everywhere.</summary>
    private sealed class DateConverter : JsonConverter<DateTime>
    {
        private const string Never = "0001-01-01T00:00:00";

        public override DateTime Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            reader.GetString() is { } text && text.StartsWith(Never, StringComparison.Ordinal)
                ? DateTime.SpecifyKind(DateTime.MinValue, text.EndsWith('Z') ? DateTimeKind.Utc : DateTimeKind.Unspecified)
                : reader.GetDateTime();

        public override void Write(Utf8JsonWriter writer, DateTime value, JsonSerializerOptions options)
        {
            if (value == DateTime.MinValue && value.Kind == DateTimeKind.Local)
                writer.WriteStringValue(Never);
            else
                writer.WriteStringValue(value);
        }
    }
}
