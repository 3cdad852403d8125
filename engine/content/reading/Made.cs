namespace Engine.Reading;

/// <summary>What a request makes of one file.</summary>
internal sealed class Made(ContentItem item)
{
    public const int MostObjects = 100_000;

    public ContentItem Item => item;

    /// <summary>None when the file is too broken to make anything of it.</summary>
    public object[]? Things { get; set; }

    /// <summary>The asset, or the components of the tree, to be looked over when they are filled.</summary>
    public List<Owner> Owners { get; } = new(1);

    /// <summary>The files that it refers to.</summary>
    public List<ContentItem> Needs { get; } = [];

    public int Objects { get; set; }
}

/// <summary>An asset or a component, and where its file describes it.</summary>
internal readonly record struct Owner(object Thing, Scope Scope, int Place);
