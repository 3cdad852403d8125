using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Engine.Reading;

/// <summary>
/// One request to load something, with everything it refers to. An asset is created when something first refers to it
/// and filled later, so files can refer to each other in circles. If there is any error, nothing is kept.
/// </summary>
internal sealed class Loading(ContentIndex index, ContentTypes types, Action<float>? report = null, CancellationToken token = default) : IDisposable
{
    private readonly Dictionary<ContentItem, ContentFile?> _files = [];
    private readonly Dictionary<ContentItem, Made> _made = [];
    private readonly FilesAhead _ahead = new();
    private readonly Queue<Filling> _toFill = new();
    private readonly List<(string Term, int Place, Scope Scope)> _terms = [];
    private int _worked;
    private float _reported;

    public ContentIndex Index => index;

    public ContentTypes Types => types;

    public HashSet<ContentError> Errors { get; } = [];

    /// <summary>
    /// Also checks what loading doesn't need: what an <see cref="AssetRef{T}"/> refers to, the texts, and the networked
    /// objects of scenes.
    /// </summary>
    public bool IsThorough { get; init; }

    /// <summary>The number of parts in which the request is loaded, for its progress.</summary>
    public int Parts { get; set; } = 1;

    /// <summary>
    /// The content of a file. If it isn't loaded yet, it is created now and filled before the request ends. Null after
    /// an error.
    /// </summary>
    public object[]? Bring(ContentItem item)
    {
        if (item.Loaded is { } there)
            return there;
        if (_made.TryGetValue(item, out var made))
            return made.Things;
        _made[item] = made = new Made(item);
        try
        {
            return made.Things = Make(made);
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException)
        {
            Tell(item, failure);
            return null;
        }
    }

    /// <summary>Loads the requested object itself. An error is reported when the request finishes.</summary>
    public T Bring<T>(string text) where T : class
    {
        var (address, component) = References.Split(text);
        if (index.Find(address) is not { } item)
            Errors.Add(new ContentError(address, 0, "", index.Explain(address)));
        else if (Bring(item) is not { } there)
            return null!;
        else if (References.Pick(there, component, typeof(T)) is { } found)
            return (T)found;
        else
            Errors.Add(new ContentError(item.File, 0, "", References.Explain(item.Address, there, component, typeof(T))));
        return null!;
    }

    /// <summary>Loads the assets of a type from a list of files. Files of other types are skipped.</summary>
    public IEnumerable<(ContentItem Item, object Thing)> BringAll(IReadOnlyList<ContentItem> items, Type wanted)
    {
        _ahead.Begin(items.Where(item => !_files.ContainsKey(item)));
        foreach (var item in items)
        {
            if (MayHold(item, wanted) && Bring(item) is { } there && References.Pick(there, null, wanted) is { } fitting)
                yield return (item, fitting);
        }
    }

    /// <summary>Reads a file, unless this request has already read it.</summary>
    public ContentFile? Open(ContentItem item)
    {
        if (_files.TryGetValue(item, out var file))
            return file;
        try
        {
            file = _ahead.Take(item) ?? new ContentFile(item, item.Source.Read(item.File));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Errors.Add(new ContentError(item.File, 0, "", failure.Message));
        }

        return _files[item] = file;
    }

    /// <summary>Reads a file that another one includes, so its errors are reported for the included file.</summary>
    public ContentFile? OpenTree(ContentItem item)
    {
        try
        {
            return Open(item)?.TakeApart();
        }
        catch (JsonException failure)
        {
            Tell(item, failure);
            return null;
        }
    }

    /// <summary>Fills an object or one of its fields later, when all objects of its file exist.</summary>
    public void FillLater(object owner, AuthoredField? field, JsonElement json, Scope scope) =>
        _toFill.Enqueue(new(owner, field, json, scope));

    /// <summary>
    /// Fills everything created so far. After each part of a large request this is called, so that its files can be
    /// closed.
    /// </summary>
    public void Work()
    {
        for (var done = 0; _toFill.TryDequeue(out var next); done++)
        {
            if ((done & 63) == 0)
            {
                token.ThrowIfCancellationRequested();
                Report((_worked + (float)done / (done + 1 + _toFill.Count)) / Parts);
            }

            try
            {
                Fill(next);
            }
            catch (Exception failure) when (failure is JsonException or InvalidOperationException)
            {
                next.Scope.File.IsBroken = true;
                Tell(next.Scope.File.Item, failure);
            }
        }

        _worked++;
    }

    /// <summary>Remembers a term, to check at the end whether every language has it.</summary>
    public void NoteTerm(string term, JsonElement at, Scope scope)
    {
        if (IsThorough && term.Length > 0)
            _terms.Add((term, scope.File.PlaceOf(at), scope));
    }

    /// <summary>Fills the rest, normalises and checks everything, and keeps it if there are no errors.</summary>
    public void Finish()
    {
        Work();
        CheckTerms();
        CheckNetworked();
        foreach (var file in _files.Values)
        {
            if (file?.Doubles.Count > 0)
                Errors.UnionWith(file.Doubles);
        }

        var all = InOrder();
        all.ForEach(Inspector.FillReferences);
        // Normalising relies on valid values, so it is skipped after errors. Then values that it could have set are not
        // reported as missing.
        var isSound = Errors.Count == 0;
        var inspector = new Inspector();
        if (isSound)
            all.ForEach(inspector.Normalise);

        foreach (var owner in all)
        {
            if (!owner.Scope.File.IsBroken)
                inspector.Check(owner, isSound);
        }

        if (Errors.Count > 0)
            throw new ContentException([.. Errors.Order()]);
        foreach (var (item, made) in _made)
            item.Loaded = made.Things;
        Report(1);
    }

    private void CheckTerms()
    {
        if (_terms.Count == 0 || index.Find(Texts.SourceAddress) is not { } item || Bring(item) is not [TextSource source])
            return;
        Work();
        foreach (var language in source.Languages)
        {
            foreach (var (term, place, scope) in _terms)
            {
                if (!language.TryGet(term, out _))
                    scope.Fail(place, $"is no text in {language.Name}.{Words.Near(term, language.Terms)}");
            }
        }
    }

    /// <summary>
    /// A server only spawns objects that are active when their scene starts. Clients would never learn about the
    /// others.
    /// </summary>
    private void CheckNetworked()
    {
        if (!IsThorough)
            return;
        foreach (var (item, made) in _made)
        {
            if (made.Things is not [SceneAsset scene])
                continue;
            foreach (var networked in scene.Roots.SelectMany(root => root.GetAllBelow<NetObject>(inactive: true)))
            {
                for (var at = networked.SceneObject; at is not null; at = at.Parent)
                {
                    if (!at.Active)
                        Errors.Add(new ContentError(item.File, 0, at.Path.TrimStart('/'), $"starts inactive, but clients know {networked.SceneObject.Name} only if it is active from the start. Hide its children in its place."));
                }
            }
        }
    }

    // References found on the way add to the work and would reduce the progress. It is never reported as going
    // backwards.
    private void Report(float share)
    {
        if (report is null || share < _reported + 0.01f && share < 1)
            return;
        _reported = share;
        report(share);
    }

    public void Dispose()
    {
        foreach (var file in _files.Values)
            file?.Close();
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

    private object[]? Make(Made made)
    {
        var item = made.Item;
        if (item.Ending != ".json")
            return MakeOther(made);
        if (Open(item) is not { } file)
            return null;
        var scope = new Scope(this, made, file);
        if (file.FindType() is { } name)
        {
            if (types.Find(name, typeof(Asset), out var problem) is not { } type)
            {
                scope.Fail(file.Root.GetProperty("type"u8), problem);
                return null;
            }

            var asset = (Asset)AuthoredType.Of(type).New();
            Name(asset, item);
            scope.Own(asset);
            return [asset];
        }

        if (file.Has("objects"u8, out var objects))
        {
            scope.IsScene = true;
            new TreeReader(scope).ReadScene(objects);
            var scene = new SceneAsset(scope.Roots);
            Name(scene, item);
            return [scene];
        }

        if (new TreeReader(scope).ReadObject(file.Root, null, item.Name) is not { } root)
            return null;
        if (root.Get<NetObject>() is { } networked)
        {
            networked.AssetId = NetObject.AssetIdOf(item.Address);
            if (!index.TakeNetworkId(networked.AssetId, item, out var other))
                scope.Fail(file.Root, $"has the same network id as {other}. Rename one of them.");
        }

        return [root];
    }

    private Asset[]? MakeOther(Made made)
    {
        var item = made.Item;
        try
        {
            var assets = AssetFiles.Read(item.Ending, item.Source.Read(item.File));
            foreach (var asset in assets)
                Name(asset, item);
            if (item.Settings is { } settings && Open(settings) is { } file)
            {
                var scope = new Scope(this, made, file);
                scope.Need(settings);
                scope.Own(Array.Find(assets, asset => AuthoredType.Of(asset.GetType()).Fields.Count > 0) ?? assets[0]);
            }

            return assets;
        }
        catch (Exception failure) when (failure is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Errors.Add(new ContentError(item.File, 0, "", failure.Message));
            return null;
        }
    }

    private static void Name(Asset asset, ContentItem item)
    {
        asset.Name = item.Name;
        asset.Address = item.Address;
    }

    private void Tell(ContentItem item, Exception failure) => Errors.Add(failure is JsonException { LineNumber: { } line }
        ? new ContentError(item.File, (int)line + 1, "", failure.Message.Split(" LineNumber:")[0])
        : new ContentError(item.File, 0, "", failure.Message));

    private static void Fill(in Filling next)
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

        if (scope.TakeIn(from, "an asset") is not { } other)
            return;
        if (other.File.FindType() is { } name && scope.Loading.Types.Find(name, typeof(Asset), out _) is { } type && type.IsInstanceOfType(asset))
            FillAsset(asset, other);
        else
            scope.Fail(from, $"should be the address of another {asset.GetType().Spoken()} to start from, but {other.File.Item.Address} has another type.");
        scope.Fill(asset, scope.File.Root, "type", "from", "set");
        if (scope.File.Has("set"u8, out var set))
            Overrides.Apply(asset, set, scope);
    }

    /// <summary>
    /// Puts each file after those it refers to, so that they are normalised first. In a circle of references there is
    /// no such order.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private List<Owner> InOrder()
    {
        var order = new List<Owner>();
        var seen = new HashSet<Made>();
        var open = new Stack<(Made Made, int Next)>();
        foreach (var start in _made.Values)
        {
            if (seen.Add(start))
                open.Push((start, 0));
            while (open.TryPop(out var at))
            {
                if (at.Next == at.Made.Needs.Count)
                {
                    order.AddRange(at.Made.Owners);
                    continue;
                }

                open.Push((at.Made, at.Next + 1));
                if (_made.TryGetValue(at.Made.Needs[at.Next], out var needed) && seen.Add(needed))
                    open.Push((needed, 0));
            }
        }

        return order;
    }

    /// <summary>The files that each file refers to. A label refers to everything it lists.</summary>
    public IEnumerable<(ContentItem Item, IEnumerable<ContentItem> Needs)> Needs => _made.Values.Select(made => (made.Item,
        made.Things is [AssetLabel label] ? label.Assets.Select(asset => index.Find(References.Split(asset.Address).Path)!) : made.Needs));

    private readonly record struct Filling(object Owner, AuthoredField? Field, JsonElement Json, Scope Scope);
}
