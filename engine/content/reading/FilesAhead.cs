using System.Text.Json;

namespace Engine.Reading;

/// <summary>
/// Reads and parses the files of a long list in advance, on other threads. That is about half of the work of loading.
/// </summary>
internal sealed class FilesAhead
{
    private readonly Dictionary<ContentItem, Task<ContentFile>> _reading = [];

    public void Begin(IEnumerable<ContentItem> items)
    {
        foreach (var item in items)
        {
            if (item.Loaded is null && item.Ending == ".json" && !_reading.ContainsKey(item))
                _reading[item] = Task.Run(() => Read(item));
        }
    }

    /// <summary>The file; null if it wasn't read in advance. If reading it has failed, this throws the exception.</summary>
    public ContentFile? Take(ContentItem item) => _reading.Remove(item, out var reading) ? reading.GetAwaiter().GetResult() : null;

    private static ContentFile Read(ContentItem item)
    {
        var file = new ContentFile(item, item.Source.Read(item.File));
        try
        {
            return file.EnsureParsed();
        }
        catch (JsonException)
        {
            // The error is reported when the content of the file is requested.
            return file;
        }
    }
}
