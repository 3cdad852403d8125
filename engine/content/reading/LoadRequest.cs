using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Engine.Reading;

/// <summary>
/// One request to load something, with everything it refers to. An asset is created when something first refers to it
/// and filled later, so files can refer to each other in circles. If there is any error, nothing is kept.
/// </summary>
internal sealed class LoadRequest(
    ContentIndex index, ContentTypes types, Action<float>? progress = null, CancellationToken token = default) : IDisposable
{
    private readonly Dictionary<ContentItem, ContentFile?> _opened = [];
    private readonly Dictionary<ContentItem, LoadedFile> _loaded = [];
    private readonly FilesAhead _filesAhead = new();
    private readonly Queue<PendingFill> _pending = new();
    private int _filledParts;
    private float _reportedProgress;

    public ContentIndex Index => index;

    public ContentTypes Types => types;

    public HashSet<ContentError> Errors { get; } = [];

    /// <summary>If set, what an <see cref="AssetRef{T}"/> refers to is loaded and checked as well.</summary>
    public ThoroughChecks? Checks { get; init; }

    /// <summary>The number of parts in which the request is loaded, for its progress.</summary>
    public int Parts { get; set; } = 1;

    /// <summary>The files that this request has loaded, without those that were in memory before.</summary>
    public IReadOnlyCollection<LoadedFile> Files => _loaded.Values;

    /// <summary>
    /// The content of a file. If it isn't loaded yet, it is created now and filled before the request ends. Null after
    /// an error.
    /// </summary>
    public object[]? Load(ContentItem item)
    {
        if (item.Loaded is { } contents)
            return contents;
        if (_loaded.TryGetValue(item, out var file))
            return file.Contents;
        _loaded[item] = file = new LoadedFile(item);
        try
        {
            return file.Contents = Create(file);
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException)
        {
            AddError(item, failure);
            return null;
        }
    }

    /// <summary>Loads the requested object itself. An error is reported when the request finishes.</summary>
    /// <param name="text">"address" or "address:Component".</param>
    public T Load<T>(string text) where T : class
    {
        var (address, component) = References.Split(text);
        if (index.Find(address) is not { } item)
            Errors.Add(new ContentError(address, 0, "", index.Explain(address)));
        else if (Load(item) is not { } contents)
            return null!;
        else if (References.Pick(contents, component, typeof(T)) is { } found)
            return (T)found;
        else
            Errors.Add(new ContentError(item.File, 0, "", References.Explain(item.Address, contents, component, typeof(T))));
        return null!;
    }

    /// <summary>Loads the assets of a type from a list of files. Files of other types are skipped.</summary>
    public IEnumerable<(ContentItem Item, object Asset)> LoadAll(IReadOnlyList<ContentItem> items, Type wanted)
    {
        _filesAhead.Begin(items.Where(item => !_opened.ContainsKey(item)));
        foreach (var item in items)
        {
            if (MayHold(item, wanted) && Load(item) is { } contents && References.Pick(contents, null, wanted) is { } fitting)
                yield return (item, fitting);
        }
    }

    /// <summary>False for an asset of another type, which is then left out of the request, with its errors.</summary>
    public bool MayHold(ContentItem item, Type wanted)
    {
        if (item.Loaded is not null || item.Ending != ".json")
            return true;
        try
        {
            // Templates and scenes have no type. An unknown type is reported when the file is loaded.
            return Open(item)?.FindType() is not { } name
                || types.Find(name, typeof(Asset), out _) is not { } type
                || type.IsAssignableTo(wanted);
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException)
        {
            // The error is reported when the file is loaded.
            return true;
        }
    }

    /// <summary>Opens a file that another one includes. It is parsed here, so that errors are reported for this file.</summary>
    public ContentFile? OpenIncluded(ContentItem item)
    {
        try
        {
            return Open(item)?.EnsureParsed();
        }
        catch (JsonException failure)
        {
            AddError(item, failure);
            return null;
        }
    }

    /// <summary>Fills an object or one of its fields later, when all objects of its file exist.</summary>
    public void FillLater(object owner, AuthoredField? field, JsonElement json, Scope scope) =>
        _pending.Enqueue(new(owner, field, json, scope));

    /// <summary>
    /// Fills everything created so far. Large requests call this after each part, so that its files can be closed.
    /// </summary>
    public void FillPending()
    {
        for (var done = 0; _pending.TryDequeue(out var next); done++)
        {
            if ((done & 63) == 0)
            {
                token.ThrowIfCancellationRequested();
                ReportProgress((_filledParts + (float)done / (done + 1 + _pending.Count)) / Parts);
            }

            try
            {
                Fill(next);
            }
            catch (Exception failure) when (failure is JsonException or InvalidOperationException)
            {
                next.Scope.File.IsBroken = true;
                AddError(next.Scope.File.Item, failure);
            }
        }

        _filledParts++;
    }

    /// <summary>Fills the rest, normalises and checks everything, and keeps it if there are no errors.</summary>
    public void Finish()
    {
        FillPending();
        Checks?.Run(this);
        foreach (var file in _opened.Values)
        {
            if (file?.DuplicateKeys.Count > 0)
                Errors.UnionWith(file.DuplicateKeys);
        }

        var all = InOrderOfNeeds();
        all.ForEach(Inspector.FillReferences);
        // Normalising relies on valid values, so it is skipped after errors. Then values that it could have set are not
        // reported as missing.
        var isSound = Errors.Count == 0;
        var inspector = new Inspector();
        if (isSound)
            all.ForEach(inspector.Normalise);

        foreach (var authored in all)
        {
            if (!authored.Scope.File.IsBroken)
                inspector.Check(authored, isSound);
        }

        if (Errors.Count > 0)
            throw new ContentException([.. Errors.Order()]);
        foreach (var (item, file) in _loaded)
            item.Loaded = file.Contents;
        ReportProgress(1);
    }

    public void Dispose()
    {
        foreach (var file in _opened.Values)
            file?.Close();
    }

    /// <summary>Reads a file, unless this request has already read it.</summary>
    private ContentFile? Open(ContentItem item)
    {
        if (_opened.TryGetValue(item, out var file))
            return file;
        try
        {
            file = _filesAhead.Take(item) ?? new ContentFile(item, item.Source.Read(item.File));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Errors.Add(new ContentError(item.File, 0, "", failure.Message));
        }

        return _opened[item] = file;
    }

    private object[]? Create(LoadedFile loaded)
    {
        if (loaded.Item.Ending != ".json")
            return ReadAssets(loaded);
        if (Open(loaded.Item) is not { } file)
            return null;
        var scope = new Scope(this, loaded, file);
        var content = file.FindType() is { } type ? CreateAsset(type, scope)
            : file.Has("objects"u8, out var objects) ? CreateScene(objects, scope)
            : CreateTemplate(scope);
        return content is null ? null : [content];
    }

    private object? CreateAsset(string typeName, Scope scope)
    {
        if (types.Find(typeName, typeof(Asset), out var problem) is not { } type)
        {
            scope.Fail(scope.File.Root.GetProperty("type"u8), problem);
            return null;
        }

        var asset = (Asset)AuthoredType.Of(type).New();
        SetName(asset, scope.File.Item);
        scope.RegisterAndFill(asset);
        return asset;
    }

    private static object CreateScene(JsonElement objects, Scope scope)
    {
        scope.IsScene = true;
        new TreeReader(scope).ReadScene(objects);
        var scene = new SceneAsset(scope.Roots);
        SetName(scene, scope.File.Item);
        return scene;
    }

    private object? CreateTemplate(Scope scope)
    {
        var item = scope.File.Item;
        if (new TreeReader(scope).ReadObject(scope.File.Root, null, item.Name) is not { } root)
            return null;
        if (root.Get<NetObject>() is { } networked)
        {
            networked.AssetId = NetObject.AssetIdOf(item.Address);
            if (!index.ReserveNetworkId(networked.AssetId, item, out var other))
                scope.Fail(scope.File.Root, $"has the same network id as {other}. Rename one of them.");
        }

        return root;
    }

    /// <summary>Reads the assets of a picture, a sound or another file that isn't JSON.</summary>
    private Asset[]? ReadAssets(LoadedFile loaded)
    {
        var item = loaded.Item;
        try
        {
            var assets = AssetFiles.Read(item.Ending, item.Source.Read(item.File));
            foreach (var asset in assets)
                SetName(asset, item);
            if (item.Settings is { } settings && Open(settings) is { } file)
            {
                var scope = new Scope(this, loaded, file);
                scope.AddNeed(settings);
                scope.RegisterAndFill(Array.Find(assets, asset => AuthoredType.Of(asset.GetType()).Fields.Count > 0) ?? assets[0]);
            }

            return assets;
        }
        catch (Exception failure) when (failure is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Errors.Add(new ContentError(item.File, 0, "", failure.Message));
            return null;
        }
    }

    private static void SetName(Asset asset, ContentItem item)
    {
        asset.Name = item.Name;
        asset.Address = item.Address;
    }

    private static void Fill(in PendingFill next)
    {
        if (next.Owner is Asset)
        {
            FillAsset(next.Owner, next.Scope);
            next.Scope.File.Close();
        }
        else if (next.Field is { } field)
            next.Scope.Fill(next.Owner, field, next.Json);
        else if (next.Owner is Transform)
            next.Scope.Fill(next.Owner, next.Json, "type");
        else
            next.Scope.Fill(next.Owner, next.Json, "type", "on");
    }

    /// <summary>
    /// An asset can be based on another one of its type ("from"): its own fields replace the other's, and "set" changes
    /// single values in them.
    /// </summary>
    private static void FillAsset(object asset, Scope scope)
    {
        if (!scope.File.Has("from"u8, out var from))
        {
            scope.Fill(asset, scope.File.Root, "type");
            return;
        }

        if (scope.OpenIncluded(from, "an asset") is not { } other)
            return;
        var type = other.File.FindType() is { } name ? scope.Request.Types.Find(name, typeof(Asset), out _) : null;
        if (type is not null && type.IsInstanceOfType(asset))
            FillAsset(asset, other);
        else
            scope.Fail(from, $"should be the address of another {asset.GetType().Spoken()} to start from, "
                + $"but {other.File.Item.Address} has another type.");
        scope.Fill(asset, scope.File.Root, "type", "from", "set");
        if (scope.File.Has("set"u8, out var set))
            Overrides.Apply(asset, set, scope);
    }

    /// <summary>
    /// Puts each file after those it refers to, so that they are normalised first. In a circle of references there is
    /// no such order.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private List<AuthoredObject> InOrderOfNeeds()
    {
        var order = new List<AuthoredObject>();
        var seen = new HashSet<LoadedFile>();
        var open = new Stack<(LoadedFile File, int NextNeed)>();
        foreach (var start in _loaded.Values)
        {
            if (seen.Add(start))
                open.Push((start, 0));
            while (open.TryPop(out var at))
            {
                if (at.NextNeed == at.File.Needs.Count)
                {
                    order.AddRange(at.File.AuthoredObjects);
                    continue;
                }

                open.Push((at.File, at.NextNeed + 1));
                if (_loaded.TryGetValue(at.File.Needs[at.NextNeed], out var needed) && seen.Add(needed))
                    open.Push((needed, 0));
            }
        }

        return order;
    }

    private void AddError(ContentItem item, Exception failure) => Errors.Add(failure is JsonException { LineNumber: { } line }
        ? new ContentError(item.File, (int)line + 1, "", failure.Message.Split(" LineNumber:")[0])
        : new ContentError(item.File, 0, "", failure.Message));

    // References found on the way add to the work and would reduce the progress. It is never reported as going
    // backwards.
    private void ReportProgress(float share)
    {
        if (progress is null || share < _reportedProgress + 0.01f && share < 1)
            return;
        _reportedProgress = share;
        progress(share);
    }

    private readonly record struct PendingFill(object Owner, AuthoredField? Field, JsonElement Json, Scope Scope);
}
