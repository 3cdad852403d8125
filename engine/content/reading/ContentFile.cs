using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;

namespace Engine.Reading;

/// <summary>A JSON file while it is being read. It knows where in the text each value stands.</summary>
internal sealed class ContentFile : IDisposable
{
    private readonly ReadOnlyMemory<byte> _text;
    private readonly JsonDocument _json;

    public ContentFile(ContentItem item, byte[] bytes)
    {
        Item = item;
        _text = bytes.AsSpan().StartsWith("\uFEFF"u8) ? bytes.AsMemory(3) : bytes;
        _json = JsonDocument.Parse(_text, new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
    }

    public ContentItem Item { get; }

    public JsonElement Root => _json.RootElement;

    public bool Has(ReadOnlySpan<byte> key, out JsonElement value)
    {
        value = default;
        return Root.ValueKind == JsonValueKind.Object && Root.TryGetProperty(key, out value);
    }

    public void Dispose() => _json.Dispose();

    /// <param name="below">The rest of the path to something that the file does not hold.</param>
    public ContentError Error(JsonElement at, string message, string below = "")
    {
        _text.Span.Overlaps(JsonMarshal.GetRawUtf8Value(at), out var offset);
        var path = PathTo(offset);
        return new ContentError(Item.File, _text.Span[..offset].Count((byte)'\n') + 1, (path + below).TrimStart('.'), message);
    }

    // Nobody notes paths while all is well, so the text is read again up to the place in question.
    private string PathTo(int offset)
    {
        var reader = new Utf8JsonReader(_text.Span, new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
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
                levels.Push((reader.GetString(), 0));
                continue;
            }

            if (levels.TryPeek(out var level) && level.Key is null)
            {
                levels.Pop();
                levels.Push((null, level.Index + 1));
            }

            if (reader.TokenStartIndex >= offset)
                break;
            if (reader.TokenType == JsonTokenType.StartObject)
                levels.Push(("", 0));
            else if (reader.TokenType == JsonTokenType.StartArray)
                levels.Push((null, -1));
        }

        var path = new StringBuilder();
        foreach (var (key, index) in levels.Reverse())
            path.Append(key is null ? $"[{index}]" : $".{key}");
        return path.ToString();
    }
}
