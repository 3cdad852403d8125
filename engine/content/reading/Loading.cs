using System.Text.Json;

namespace Engine.Reading;

/// <summary>
/// One request with everything that it brings along. An asset stands as soon as somebody refers to it and is filled
/// later, so files may refer to each other in circles. Nothing of it is kept when anything is wrong.
/// </summary>
internal sealed class Loading(ContentIndex index, ContentTypes types, Action<float>? report = null, CancellationToken token = default) : IDisposable
{
    private readonly Dictionary<ContentItem, ContentFile?> _files = [];
    private readonly Dictionary<ContentItem, Made> _made = [];
    private readonly Queue<Filling> _toFill = new();

    public ContentIndex Index => index;

    public ContentTypes Types => types;

    public HashSet<ContentError> Errors { get; } = [];

    /// <summary>Looks too whether what is named but not loaded along is of the right type.</summary>
    public bool IsThorough { get; init; }

    /// <summary>What a file holds: made now if need be, and filled before the request ends. None after an error.</summary>
    public object[]? Bring(ContentItem item)
    {
        if (item.Loaded is { } there)
            return there;
        if (_made.TryGetValue(item, out var made))
            return made.Things;
        _made[item] = made = new Made(item);
        return made.Things = Make(made);
    }

    /// <summary>What a whole request is about. An error is told when it finishes.</summary>
    public T Bring<T>(string text) where T : class
    {
        var (address, component) = Scope.Split(text);
        if (index.Find(address) is not { } item)
            Errors.Add(new ContentError(address, 0, "", index.Explain(address)));
        else if (Bring(item) is not { } there)
            return null!;
        else if (Pick(there, component, typeof(T)) is { } found)
            return (T)found;
        else
            Errors.Add(new ContentError(item.File, 0, "", ExplainPick(item, there, component, typeof(T))));
        return null!;
    }

    /// <summary>Those of some files that are of a type; the others are not even made.</summary>
    public IEnumerable<(ContentItem Item, object Thing)> BringAll(IEnumerable<ContentItem> items, Type wanted)
    {
        foreach (var item in items)
        {
            if (MayHold(item, wanted) && Bring(item) is { } there && Pick(there, null, wanted) is { } fitting)
                yield return (item, fitting);
        }
    }

    /// <summary>Reads a file, or takes the one that is open already.</summary>
    public ContentFile? Open(ContentItem item)
    {
        if (_files.TryGetValue(item, out var file))
            return file;
        try
        {
            file = new ContentFile(item, item.Source.Read(item.File));
        }
        catch (JsonException failure)
        {
            Errors.Add(new ContentError(item.File, (int)(failure.LineNumber ?? -1) + 1, "", failure.Message.Split(" LineNumber:")[0]));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Errors.Add(new ContentError(item.File, 0, "", failure.Message));
        }

        return _files[item] = file;
    }

    /// <summary>Fills a whole object, or one of its fields, when all that it may refer to in its own file stands.</summary>
    public void FillLater(object owner, AuthoredField? field, JsonElement json, Scope scope) =>
        _toFill.Enqueue(new(owner, field, json, scope));

    /// <summary>Fills, puts in order and checks all that has been asked for, then keeps it.</summary>
    public void Finish()
    {
        for (var done = 0; _toFill.TryDequeue(out var next); done++)
        {
            if ((done & 63) == 0)
            {
                token.ThrowIfCancellationRequested();
                report?.Invoke((float)done / (done + 1 + _toFill.Count));
            }

            if (next.Field is { } field)
                next.Scope.Fill(next.Owner, field, next.Json);
            else if (next.Owner is SceneComponent and not Transform)
                next.Scope.Fill(next.Owner, next.Json, "type", "on");
            else
                next.Scope.Fill(next.Owner, next.Json, "type");
        }

        var all = InOrder();
        foreach (var owner in all)
            owner.FillReferences();
        // Hooks can rely on sound values, so with faults they don't run; then only what they could not have set is missed.
        var isSound = Errors.Count == 0;
        if (isSound)
            all.ForEach(owner => owner.Normalise());
        all.ForEach(owner => owner.Check(isSound));
        if (Errors.Count > 0)
            throw new ContentException([.. Errors.Order()]);
        foreach (var (item, made) in _made)
            item.Loaded = made.Things;
        report?.Invoke(1);
    }

    public void Dispose()
    {
        foreach (var file in _files.Values)
            file?.Dispose();
    }

    /// <summary>The first of several things that is of the wanted type, or a component of it.</summary>
    public static object? Pick(object[] there, string? component, Type wanted)
    {
        foreach (var thing in there)
        {
            if (component is null && wanted.IsInstanceOfType(thing))
                return thing;
            if (thing is not SceneObject root)
                continue;
            foreach (var candidate in root.ComponentList)
            {
                if (wanted.IsInstanceOfType(candidate) && (component is null || IsCalled(candidate.GetType(), component)))
                    return candidate;
            }
        }

        return null;
    }

    public static string ExplainPick(ContentItem? item, object[] there, string? component, Type wanted)
    {
        var holds = there[0] is SceneObject root
            ? $"an object with {string.Join(", ", root.ComponentList.Select(one => one.GetType().Name))}"
            : $"a {there[0].GetType().Spoken()}";
        return $"should lead to a {(component is null ? "" : component + ", being a ")}{wanted.Spoken()}, but {item?.Address ?? ((SceneObject)there[0]).Name} is {holds}.";
    }

    /// <summary>By its own name or that of a base class.</summary>
    private static bool IsCalled(Type type, string name)
    {
        for (var level = type; level is not null; level = level.BaseType)
        {
            if (level.Name == name)
                return true;
        }

        return false;
    }

    /// <summary>False for an asset of another type: it stays out of the request, and its faults with it.</summary>
    public bool MayHold(ContentItem item, Type wanted)
    {
        if (item.Loaded is not null || item.Ending != ".json" || Open(item) is not { } file || !file.Has("type"u8, out var name) || name.ValueKind != JsonValueKind.String)
            return true;
        return types.Find(name.GetString()!, typeof(Asset), out _) is not { } type || type.IsAssignableTo(wanted);
    }

    private object[]? Make(Made made)
    {
        var item = made.Item;
        if (item.Ending != ".json")
            return MakeOther(made);
        if (Open(item) is not { } file)
            return null;
        var scope = new Scope(this, made, file);
        if (file.Has("type"u8, out var type))
            return MakeAsset(scope, type);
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
                scope.Own(Array.Find(assets, asset => AuthoredType.Of(asset.GetType()).Fields.Count > 0) ?? assets[0], file.Root);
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

    private object[]? MakeAsset(Scope scope, JsonElement type)
    {
        if (scope.FindType(type, typeof(Asset)) is not { } found)
            return null;
        var asset = (Asset)AuthoredType.Of(found).New();
        Name(asset, scope.File.Item);
        scope.Own(asset, scope.File.Root);
        return [asset];
    }

    /// <summary>What a file refers to comes before it, so that it is found in order; within a circle nothing is promised.</summary>
    private List<Inspector> InOrder()
    {
        var order = new List<Inspector>();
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

    /// <summary>The files that each one refers to; a label needs what it names.</summary>
    public IEnumerable<(ContentItem Item, IEnumerable<ContentItem> Needs)> Needs => _made.Values.Select(made => (made.Item,
        made.Things is [AssetLabel label] ? label.Assets.Select(asset => index.Find(asset.Address)!) : made.Needs));

    private readonly record struct Filling(object Owner, AuthoredField? Field, JsonElement Json, Scope Scope);
}
