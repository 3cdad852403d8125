using System.Text.Json;

namespace Engine.Reading;

/// <summary>
/// One request with everything that it brings along. An asset stands as soon as somebody refers to it and is filled
/// later, so files may refer to each other in circles. Nothing of it is kept when anything is wrong.
/// </summary>
internal sealed class Loading(ContentIndex index, ContentTypes types, CancellationToken token) : IDisposable
{
    private readonly Dictionary<ContentItem, ContentFile?> _files = [];
    private readonly Dictionary<ContentItem, object[]?> _made = [];
    private readonly Queue<Filling> _toFill = new();
    private readonly List<Filling> _filled = [];

    public ContentIndex Index => index;

    public ContentTypes Types => types;

    public HashSet<ContentError> Errors { get; } = [];

    /// <summary>What a file holds: made now if need be, and filled before the request ends. None after an error.</summary>
    public object[]? Bring(ContentItem item)
    {
        if (item.Loaded is { } there)
            return there;
        if (!_made.TryGetValue(item, out var made))
            _made[item] = made = Make(item);
        return made;
    }

    /// <summary>Everything of a type below a folder, in the order of the paths; the rest is not even made.</summary>
    public List<object> BringAll(string pattern, Type wanted)
    {
        var found = new List<object>();
        foreach (var item in index.Below(pattern[..Math.Max(pattern.Length - 2, 0)]))
        {
            if (MayHold(item, wanted) && Bring(item) is { } there && Pick(there, null, wanted) is { } fitting)
                found.Add(fitting);
        }

        return found;
    }

    // A file of another type stays closed to the request, so its faults are none of it.
    private bool MayHold(ContentItem item, Type wanted)
    {
        if (item.Loaded is not null || item.Ending != ".json" || Open(item) is not { } file
            || file.Root.ValueKind != JsonValueKind.Object || !file.Root.TryGetProperty("type"u8, out var name) || name.ValueKind != JsonValueKind.String)
            return true;
        return types.Find(name.GetString()!, typeof(Asset), out _) is not { } type || type.IsAssignableTo(wanted);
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
        catch (IOException failure)
        {
            Errors.Add(new ContentError(item.File, 0, "", failure.Message));
        }

        return _files[item] = file;
    }

    /// <summary>Fills a whole object, or one of its fields, when all that stands in the same file is there to be referred to.</summary>
    public void FillLater(object owner, AuthoredField? field, JsonElement json, Scope scope) =>
        _toFill.Enqueue(new(owner, field, json, scope));

    /// <summary>Fills, puts in order and checks all that has been asked for, then keeps it.</summary>
    public void Finish()
    {
        while (_toFill.TryDequeue(out var next))
        {
            token.ThrowIfCancellationRequested();
            if (next.Field is { } field)
                next.Scope.Fill(next.Owner, field, next.Json);
            else
                next.Scope.Fill(next.Owner, next.Json, "type", "on");
            _filled.Add(next);
        }

        if (Errors.Count > 0)
            throw new ContentException([.. Errors.Order()]);
        foreach (var (item, made) in _made)
            item.Loaded = made;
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

    private object[]? Make(ContentItem item)
    {
        if (item.Ending != ".json")
            return [new BytesAsset(item.Source.Read(item.File)) { Name = item.Name, Address = item.Address }];
        if (Open(item) is not { } file)
            return null;
        var json = file.Root;
        if (json.ValueKind == JsonValueKind.Object && json.TryGetProperty("type"u8, out var type))
            return MakeAsset(item, new Scope(this, file), type);
        if (json.ValueKind == JsonValueKind.Object && json.TryGetProperty("objects"u8, out var objects))
        {
            var scene = new Scope(this, file) { IsScene = true };
            new TreeReader(scene).ReadScene(objects);
            return [new SceneAsset(scene.Roots) { Name = item.Name, Address = item.Address }];
        }

        var template = new Scope(this, file);
        return new TreeReader(template).ReadObject(json, null, item.Name) is { } root ? [root] : null;
    }

    private object[]? MakeAsset(ContentItem item, Scope scope, JsonElement type)
    {
        if (scope.FindType(type, typeof(Asset)) is not { } found)
            return null;
        var asset = (Asset)AuthoredType.Of(found).New();
        asset.Name = item.Name;
        asset.Address = item.Address;
        FillLater(asset, null, scope.File.Root, scope);
        return [asset];
    }

    private readonly record struct Filling(object Owner, AuthoredField? Field, JsonElement Json, Scope Scope);
}
