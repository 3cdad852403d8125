using System.Collections.Concurrent;
using System.Reflection;
using Engine.Reading;

namespace Engine;

/// <summary>
/// Reads the data of the game. There is one object per asset, whichever way it is reached; several worlds may share a
/// content, as what it holds is never written to. Whatever is loaded stays.
/// <para>A file is an asset, <c>{ "type": "UnitConfig", … }</c>, the template of a scene object,
/// <c>{ "components": [ … ], "children": [ … ] }</c>, or a scene, <c>{ "objects": [ … ] }</c>; the README shows them.
/// Pictures, sounds and other files are assets as well: see <see cref="AssetFiles"/>.</para>
/// </summary>
public sealed class Content
{
    private readonly IContentSource[] _sources;
    private readonly Lazy<ContentTypes> _types;
    private readonly ConcurrentDictionary<(string Label, Type Type), Array> _labels = [];
    private readonly Lock _oneAtATime = new();
    private ContentIndex _index;

    /// <summary>Content without any files.</summary>
    public Content() : this([]) { }

    /// <param name="assemblies">The assemblies, besides the engine, whose assets, components and records files can name.</param>
    public Content(string folder, params Assembly[] assemblies) : this([new ContentFolder(folder)], assemblies) { }

    /// <param name="sources">If two of them have a file with the same path, the first one is used.</param>
    /// <inheritdoc cref="Content(string, Assembly[])"/>
    public Content(IEnumerable<IContentSource> sources, params Assembly[] assemblies)
    {
        _sources = [.. sources];
        _types = new(() => new ContentTypes(assemblies));
        _index = new ContentIndex(_sources);
    }

    /// <summary>
    /// Completes each load within the call that starts it. This is for tests, whose simulated time could run far ahead
    /// of the reading.
    /// </summary>
    public bool ReadsAtOnce { get; set; }

    /// <summary>Raised when more has been loaded, on the thread that has read it.</summary>
    public event Action? Loaded;

    /// <summary>The addresses of all files, in the order of their paths.</summary>
    public IEnumerable<string> Addresses => _index.Items.Select(item => item.Address);

    /// <summary>Every class of the game and of the engine that is a T and can be made, in the order of their names.</summary>
    public IEnumerable<Type> ClassesOf<T>() => _types.Value.ClassesOf(typeof(T));

    /// <summary>
    /// Loads an asset, a template (as <see cref="SceneObject"/>) or a component on a template's root, with everything
    /// it refers to. What is already in memory is returned at once.
    /// </summary>
    /// <param name="address">
    /// The path below the content folder without its extension, or just the file's name if it is unique.
    /// </param>
    public Task<T> Load<T>(string address, IProgress<float>? progress = null, CancellationToken token = default) where T : class
    {
        if (FindLoaded<T>(address) is { } loaded)
        {
            progress?.Report(1);
            return Task.FromResult(loaded);
        }

        var report = OnThisLoop(progress);
        return Run(() => Read(request => request.Load<T>(address), report, token), token);
    }

    /// <summary>Loads within this call, which blocks until the files have been read.</summary>
    public T LoadNow<T>(string address) where T : class =>
        FindLoaded<T>(address) ?? Read(request => request.Load<T>(address));

    /// <summary>Loads everything of a type that a label lists, including derived types, in the order of the label.</summary>
    /// <param name="label">The address of an <see cref="AssetLabel"/>, or a folder: "units/*".</param>
    public Task<IReadOnlyList<T>> LoadLabel<T>(string label, IProgress<float>? progress = null, CancellationToken token = default) where T : class
    {
        if (_labels.TryGetValue((label, typeof(T)), out var known))
        {
            progress?.Report(1);
            return Task.FromResult<IReadOnlyList<T>>((T[])known);
        }

        var report = OnThisLoop(progress);
        return Run<IReadOnlyList<T>>(() =>
        {
            var items = ItemsOf(label);
            var found = Read(request =>
            {
                var assets = new List<T>();
                request.Parts = items.Count;
                foreach (var (_, asset) in request.LoadAll(items, typeof(T)))
                {
                    assets.Add((T)asset);
                    request.FillPending();
                }

                return assets.ToArray();
            }, report, token);
            return (T[])_labels.GetOrAdd((label, typeof(T)), found);
        }, token);
    }

    /// <summary>
    /// Loads everything below a folder and returns all errors, including those that would only appear when an
    /// <see cref="AssetRef{T}"/> is followed. A single test with it checks all content of a game.
    /// </summary>
    public IReadOnlyList<ContentError> Check(string folder = "")
    {
        try
        {
            Read(request =>
            {
                foreach (var item in _index.Below(folder))
                {
                    request.Load(item);
                    request.FillPending();
                }

                return true;
            }, checks: new ThoroughChecks());
            return [];
        }
        catch (ContentException failure)
        {
            return failure.Errors;
        }
    }

    /// <summary>All assets of a type that have been loaded so far, by any request.</summary>
    public IEnumerable<T> InMemory<T>() => _index.Items.SelectMany(item => item.Loaded ?? []).OfType<T>();

    // ---- downloading

    /// <summary>
    /// The number of bytes still to download for a label and everything it refers to; 0 if all of it is on this device.
    /// </summary>
    public async Task<long> DownloadSize(string label, CancellationToken token = default)
    {
        var hasChanged = false;
        foreach (var cache in _sources.OfType<ContentCache>())
            hasChanged |= await cache.Refresh(token);
        if (hasChanged)
        {
            _index = new ContentIndex(_sources, _index);
            _labels.Clear();
        }

        return BytesOf(Missing(label));
    }

    /// <summary>Downloads what <see cref="DownloadSize"/> has counted.</summary>
    public ContentDownload Download(string label, CancellationToken token = default)
    {
        try
        {
            var missing = Missing(label);
            return new ContentDownload(BytesOf(missing), async received =>
            {
                foreach (var (cache, entries) in missing)
                    await cache.Fetch(entries, received, token).ConfigureAwait(false);
            });
        }
        catch (ContentException failure)
        {
            return new ContentDownload(failure);
        }
    }

    private List<(ContentCache Cache, List<ContentManifest.Entry> Entries)> Missing(string label)
    {
        // A label that has to be downloaded itself can't be read yet; its manifest knows what it names.
        var items = _index.Find(label) is { Source: ContentCache } remote ? [remote] : ItemsOf(label);
        return [.. _sources.OfType<ContentCache>().Select(cache => (cache, cache.Missing(items.Where(item => item.Source == cache).Select(item => item.File))))];
    }

    private static long BytesOf(List<(ContentCache Cache, List<ContentManifest.Entry> Entries)> missing) =>
        missing.Sum(part => part.Entries.Sum(entry => entry.Bytes));

    /// <summary>The files that each file refers to. A label refers to everything it lists.</summary>
    internal Dictionary<string, string[]> NeedsOfAll()
    {
        var files = Read(request =>
        {
            foreach (var item in _index.Items)
                request.Load(item);
            return request.Files;
        });
        return files.ToDictionary(file => file.Item.File, file => NeedsOf(file).Select(item => item.File).Distinct().ToArray());

        IEnumerable<ContentItem> NeedsOf(LoadedFile file) => file.Contents is [AssetLabel label] ? ItemsOf(label) : file.Needs;
    }

    // ---- reading

    private T? FindLoaded<T>(string text) where T : class
    {
        var (address, component) = References.Split(text);
        return _index.Find(address)?.Loaded is { } contents ? (T?)References.Pick(contents, component, typeof(T)) : null;
    }

    private Task<T> Run<T>(Func<T> read, CancellationToken token)
    {
        if (!ReadsAtOnce || token.IsCancellationRequested)
            return Task.Run(read, token);
        var task = new Task<T>(read, token);
        task.RunSynchronously(TaskScheduler.Default);
        return task;
    }

    private IReadOnlyList<ContentItem> ItemsOf(string label) => label.EndsWith("/*", StringComparison.Ordinal)
        ? [.. _index.Below(label[..^2])]
        : [.. ItemsOf(LoadNow<AssetLabel>(label)).Distinct()];

    private IEnumerable<ContentItem> ItemsOf(AssetLabel label) =>
        label.Assets.Select(asset => _index.Find(References.Split(asset.Address).Path)!);

    private T Read<T>(
        Func<LoadRequest, T> load, Action<float>? progress = null, CancellationToken token = default, ThoroughChecks? checks = null)
    {
        T result;
        // Two simultaneous requests would create two objects for one asset.
        lock (_oneAtATime)
        {
            using var request = new LoadRequest(_index, _types.Value, progress, token) { Checks = checks };
            result = load(request);
            request.Finish();
        }

        Loaded?.Invoke();
        return result;
    }

    /// <summary>Reports progress on the loop that made the request, whichever thread reads the files.</summary>
    private static Action<float>? OnThisLoop(IProgress<float>? progress)
    {
        if (progress is null || SynchronizationContext.Current is not { } loop)
            return progress is null ? null : progress.Report;
        return share => loop.Post(_ => progress.Report(share), null);
    }
}
