using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;

namespace Engine.Reading;

/// <summary>A JSON file that is being read. For error messages, it can find the line and the path of each value.</summary>
internal sealed class ContentFile(ContentItem item, byte[] bytes)
{
    private static readonly JsonReaderOptions Lenient = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    private static readonly JsonDocumentOptions Strict = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, AllowDuplicateProperties = false };

    private readonly ReadOnlyMemory<byte> _text = bytes.AsSpan().StartsWith("\uFEFF"u8) ? bytes.AsMemory(3) : bytes;
    private JsonDocument? _json;

    public ContentItem Item => item;

    /// <summary>Reading it was aborted, so missing values are no errors of its own.</summary>
    public bool IsBroken { get; set; }

    /// <summary>The root of the file, which is parsed on first use.</summary>
    public JsonElement Root => EnsureParsed()._json!.RootElement;

    /// <summary>Errors for duplicate keys, which are reported after the file has been read.</summary>
    public List<ContentError> DuplicateKeys { get; } = [];

    public ContentFile EnsureParsed()
    {
        _json ??= Parse();
        return this;
    }

    /// <summary>Frees the parsed text. It is parsed again when it is needed again.</summary>
    public void Close()
    {
        _json?.Dispose();
        _json = null;
    }

    public bool Has(ReadOnlySpan<byte> key, out JsonElement value)
    {
        value = default;
        return Root.ValueKind == JsonValueKind.Object && Root.TryGetProperty(key, out value);
    }

    /// <summary>The type that the file of an asset names; null for a template or a scene.</summary>
    public string? FindType()
    {
        // The type usually comes first. Then nothing else has to be read if only the type is wanted.
        var reader = new Utf8JsonReader(_text.Span, Lenient);
        if (reader.Read() && reader.TokenType == JsonTokenType.StartObject && reader.Read() && reader.TokenType == JsonTokenType.PropertyName
            && reader.ValueTextEquals("type"u8) && reader.Read() && reader.TokenType == JsonTokenType.String)
            return reader.GetString();
        return Has("type"u8, out var type) ? type.ToString() : null;
    }

    /// <summary>The position of a value in the text.</summary>
    public int PlaceOf(JsonElement value)
    {
        _text.Span.Overlaps(JsonMarshal.GetRawUtf8Value(value), out var place);
        return place;
    }

    private JsonDocument Parse()
    {
        try
        {
            return JsonDocument.Parse(_text, Strict);
        }
        catch (JsonException failure) when (failure.LineNumber is null)
        {
            // Duplicate keys are the only error without a line number. They are noted, and the rest of the file can
            // still be read.
            var json = JsonDocument.Parse(_text, Strict with { AllowDuplicateProperties = true });
            if (DuplicateKeys.Count == 0)
                FindDuplicateKeys(json.RootElement);
            return json;
        }
    }

    private void FindDuplicateKeys(JsonElement json)
    {
        if (json.ValueKind == JsonValueKind.Array)
        {
            foreach (var item in json.EnumerateArray())
                FindDuplicateKeys(item);
        }
        else if (json.ValueKind == JsonValueKind.Object)
        {
            var keys = new HashSet<string>();
            foreach (var property in json.EnumerateObject())
            {
                if (!keys.Add(property.Name))
                    DuplicateKeys.Add(Error(PlaceOf(property.Value), "stands here twice."));
                FindDuplicateKeys(property.Value);
            }
        }
    }

    /// <param name="below">The rest of the path, for something that the file doesn't contain.</param>
    public ContentError Error(int place, string message, string below = "")
    {
        // Lines and paths are not recorded while reading, so the text is read again up to the place in question.
        var reader = new Utf8JsonReader(_text.Span, Lenient);
        var levels = new Stack<(string? Key, int Index)>();
        while (reader.Read())
        {
            if (reader.TokenType is JsonTokenType.EndObject or JsonTokenType.EndArray)
            {
                levels.Pop();
                continue;
            }

            if (reader.TokenType == JsonTokenType.PropertyName)
            {
                levels.Pop();
                // The raw bytes are used because an invalid key must not hide the error that is to be reported.
                levels.Push((Encoding.UTF8.GetString(reader.ValueSpan), 0));
                continue;
            }

            if (levels.TryPeek(out var level) && level.Key is null)
            {
                levels.Pop();
                levels.Push((null, level.Index + 1));
            }

            if (reader.TokenStartIndex >= place)
                break;
            if (reader.TokenType == JsonTokenType.StartObject)
                levels.Push(("", 0));
            else if (reader.TokenType == JsonTokenType.StartArray)
                levels.Push((null, -1));
        }

        var path = new StringBuilder();
        foreach (var (key, index) in levels.Reverse())
            path.Append(key is null ? $"[{index}]" : $".{key}");
        path.Append(below);
        var line = _text.Span[..(int)reader.TokenStartIndex].Count((byte)'\n') + 1;
        return new ContentError(item.File, line, path.ToString().TrimStart('.'), message);
    }
}
