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

    /// <summary>The extension with its dot, in lower case.</summary>
    public string Ending { get; }

    public string Address { get; }

    public string Name { get; }

    /// <summary>The settings of a file other than JSON: "coin.png.json" for "coin.png".</summary>
    public ContentItem? Settings { get; set; }

    /// <summary>
    /// The loaded content: an asset or the root of a template; for a picture, both its texture and its sprite. It is
    /// set after everything it refers to has been loaded, too.
    /// </summary>
    public object[]? Loaded
    {
        get => Volatile.Read(ref field);
        set => Volatile.Write(ref field, value);
    }

    public override string ToString() => File;
}
