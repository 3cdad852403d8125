namespace Engine.Reading;

/// <summary>What a request has created from one file.</summary>
internal sealed class Made(ContentItem item)
{
    public const int MostObjects = 100_000;

    public ContentItem Item => item;

    /// <summary>Null if the file has errors that prevent loading.</summary>
    public object[]? Things { get; set; }

    /// <summary>The asset or the components in the file, which are normalised and checked after they have been filled.</summary>
    public List<Owner> Owners { get; } = new(1);

    /// <summary>The files that it refers to.</summary>
    public List<ContentItem> Needs { get; } = [];

    public int Objects { get; set; }
}

/// <summary>An asset or a component, and the position of its description in the file.</summary>
internal readonly record struct Owner(object Thing, Scope Scope, int Place);
