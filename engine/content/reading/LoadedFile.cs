namespace Engine.Reading;

/// <summary>What a request has created from one file.</summary>
internal sealed class LoadedFile(ContentItem item)
{
    public const int MostSceneObjects = 100_000;

    public ContentItem Item => item;

    /// <summary>
    /// Its asset or the root of its template; for a picture, both the texture and the sprite. Null if the file has
    /// errors that prevent loading.
    /// </summary>
    public object[]? Contents { get; set; }

    /// <summary>The asset or the components in the file, which are normalised and checked after they have been filled.</summary>
    public List<AuthoredObject> AuthoredObjects { get; } = new(1);

    /// <summary>The files that it refers to.</summary>
    public List<ContentItem> Needs { get; } = [];

    public int SceneObjectCount { get; set; }
}

/// <summary>An asset or a component, and the position of its description in the file.</summary>
internal readonly record struct AuthoredObject(object Instance, Scope Scope, int Place);
