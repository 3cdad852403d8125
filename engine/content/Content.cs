using System.Reflection;
using Engine.Reading;

namespace Engine;

/// <summary>
/// Reads the data of the game. There is one object per asset, whichever way it is reached; several worlds may share
/// a content, for nobody writes to what it holds.
/// </summary>
public sealed class Content
{
    private readonly ContentIndex _index;
    private readonly Lazy<ContentTypes> _types;
    private readonly Lock _oneAtATime = new();

    /// <summary>No files: for worlds that need none.</summary>
    public Content() : this([]) { }

    /// <param name="assemblies">Files can name the assets, components and records of these and of the engine.</param>
    public Content(string folder, params Assembly[] assemblies) : this([new ContentFolder(folder)], assemblies) { }

    public Content(IEnumerable<IContentSource> sources, params Assembly[] assemblies)
    {
        _index = new ContentIndex(sources);
        _types = new(() => new ContentTypes(assemblies));
    }

    /// <summary>The addresses of all files, in the order of their paths.</summary>
    public IEnumerable<string> Addresses => _index.Items.Select(item => item.Address);

    /// <summary>
    /// Loads an asset, a template (as <see cref="SceneObject"/>) or a component on a template's root. What is in memory
    /// is there at once.
    /// </summary>
    /// <param name="address">The path below the content folder without its ending, or the file's name where no other has it.</param>
    public Task<T> Load<T>(string address, IProgress<float>? progress = null, CancellationToken token = default) where T : class =>
        FindLoaded<T>(address) is { } there ? Task.FromResult(there) : Task.Run(() => Read<T>(address, token), token);

    /// <summary>Loads without letting a frame pass.</summary>
    public T LoadNow<T>(string address) where T : class => FindLoaded<T>(address) ?? Read<T>(address, default);

    private T? FindLoaded<T>(string text) where T : class
    {
        var (address, component) = Scope.Split(text);
        return _index.Find(address)?.Loaded is { } there ? (T?)Loading.Pick(there, component, typeof(T)) : null;
    }

    private T Read<T>(string text, CancellationToken token) where T : class
    {
        var (address, component) = Scope.Split(text);
        if (_index.Find(address) is not { } item)
            throw new ContentException([new ContentError(address, 0, "", _index.Explain(address))]);
        lock (_oneAtATime)
        {
            using var loading = new Loading(_index, _types.Value, token);
            var there = loading.Bring(item);
            loading.Finish();
            return (T?)Loading.Pick(there!, component, typeof(T))
                ?? throw new ContentException([new ContentError(item.File, 0, "", Loading.ExplainPick(item, there!, component, typeof(T)))]);
        }
    }
}
