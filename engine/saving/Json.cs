using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Engine;

/// <summary>
/// The one form in which records are stored and sent: their public fields and properties by name, enumerations as
/// numbers but by name where they are keys. Content files have rules of their own.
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
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { Loosen } },
    };

    /// <summary>Writes the value as its own type, also where it is known as an object.</summary>
    public static string Write<T>(T value) => JsonSerializer.Serialize(value, Options);

    /// <summary>Reads a value; no text means no value. Whatever is wrong with the text is a <see cref="JsonException"/>.</summary>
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
            // A constructor that refuses its arguments: the text is at fault all the same.
            throw new JsonException($"The text can't be read as {typeof(T).Name}: {failure.Message}", failure);
        }
    }

    private static void Loosen(JsonTypeInfo type)
    {
        foreach (var member in type.Properties)
        {
            // Records grow: what an older one lacks keeps its default.
            member.IsRequired = false;
            // What was written is read again, also where only the type itself may set it.
            if (member.Set is null && StoreOf(member) is { } store)
                member.Set = store.SetValue;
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
