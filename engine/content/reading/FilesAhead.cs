using System.Text.Json;

namespace Engine.Reading;

/// <summary>
/// Reads the files of a long list on other threads, a little before they are wanted, and takes them apart: that is about
/// half of the work.
/// </summary>
internal sealed class FilesAhead
{
    private const int Distance = 100;

    private readonly Dictionary<ContentItem, Task<ContentFile>> _reading = [];

    /// <summary>Call it for each place of the list in turn.</summary>
    /// <param name="isKnown">Files that need not be read.</param>
    public void Follow(IReadOnlyList<ContentItem> items, int at, Predicate<ContentItem> isKnown)
    {
        for (var i = at == 0 ? 0 : at + Distance - 1; i < Math.Min(at + Distance, items.Count); i++)
        {
            var item = items[i];
            if (item.Ending == ".json" && !isKnown(item) && !_reading.ContainsKey(item))
                _reading[item] = Task.Run(() => Read(item));
        }
    }

    /// <summary>The file, or an exception that says why it can't be read. Nothing when nobody has begun with it.</summary>
    public ContentFile? Take(ContentItem item) => _reading.Remove(item, out var reading) ? reading.GetAwaiter().GetResult() : null;

    private static ContentFile Read(ContentItem item)
    {
        var file = new ContentFile(item, item.Source.Read(item.File));
        try
        {
            return file.TakeApart();
        }
        catch (JsonException)
        {
            // It is told to whoever wants to know what stands in the file.
            return file;
        }
    }
}
