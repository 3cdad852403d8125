namespace Engine.Reading;

/// <summary>One content file, and what was read from it.</summary>
internal sealed class ContentItem
{
    public ContentItem(string file, IContentSource source)
    {
        File = file;
        Source = source;
        var name = file.LastIndexOf('/') + 1;
        var ending = file.LastIndexOf('.');
        Ending = ending > name ? file[ending..].ToLowerInvariant() : "";
        Address = ending > name ? file[..ending] : file;
        Name = Address[name..];
    }

    /// <summary>Its path below the content folder.</summary>
    public string File { get; }

    public IContentSource Source { get; }

    /// <summary>With its dot, in small letters.</summary>
    public string Ending { get; }

    public string Address { get; }

    public string Name { get; }

    /// <summary>Settings that lie beside a file that is no JSON: "coin.png.json" beside "coin.png".</summary>
    public ContentItem? Settings { get; set; }

    /// <summary>
    /// What it holds, once it is loaded: an asset or the root of a template; of a picture both its texture and its
    /// sprite. Set when all that it refers to stands as well.
    /// </summary>
    public object[]? Loaded
    {
        get => Volatile.Read(ref field);
        set => Volatile.Write(ref field, value);
    }

    public override string ToString() => File;
}
