using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace Engine.Reading;

/// <summary>The context in which a value is read: its file, and the tree in which "#path" is looked up.</summary>
internal sealed class Scope(LoadRequest request, LoadedFile loaded, ContentFile file, Scope? outer = null)
{
    private const int DeepestNesting = 20;

    /// <summary>The result for a value that could not be read. The error has been reported.</summary>
    public static readonly object Failed = new();

    public LoadRequest Request { get; } = request;

    public ContentFile File { get; } = file;

    /// <summary>The file that includes this one.</summary>
    public Scope? Outer { get; } = outer;

    /// <summary>The template's root, or the roots of the scene.</summary>
    public List<SceneObject> Roots => field ??= [];

    public bool IsScene { get; set; }

    public object Fail(JsonElement at, string message) => Fail(File.PlaceOf(at), message);

    public object Fail(int place, string message, string below = "")
    {
        Request.Errors.Add(File.Error(place, message, below));
        return Failed;
    }

    /// <summary>Reports a value that is written in another way than <paramref name="wanted"/>.</summary>
    public object FailExpecting(JsonElement value, string wanted)
    {
        var text = value.GetRawText();
        return Fail(value, $"should be {wanted}, but is {(text.Length > 40 ? text[..40] + " …" : text)}.");
    }

    /// <summary>
    /// Reports something that is wrong although each of its values can be read. The fault of a template can come from a file
    /// that contains it. So the error names that file too, if the template alone doesn't have the same error.
    /// </summary>
    public void ReportInvalid(int place, string message, string below)
    {
        var own = File.Error(place, message, below);
        var error = own;
        for (var user = Outer; user is not null && !Request.Errors.Contains(error); user = user.Outer)
            error = own with { Path = $"{own.Path} in {user.File.Item.File}".TrimStart() };
        Request.Errors.Add(error);
    }

    /// <summary>Reports a missing value, unless there is already another error for the same place.</summary>
    public void ReportMissing(int place, string below)
    {
        var error = File.Error(place, "is required, but nothing is set.", below);
        if (!Request.Errors.Any(other => other.File == error.File && other.Path == error.Path))
            Request.Errors.Add(error);
    }

    /// <summary>Registers a component that the file describes in one place. It will be filled, normalised and checked.</summary>
    public void RegisterAndFill(object component, JsonElement json)
    {
        Request.FillLater(component, null, json, this);
        Register(component, File.PlaceOf(json));
    }

    /// <summary>Registers an object that is normalised and checked at the end. The caller has its fields filled.</summary>
    public void Register(object authored, int place) => loaded.AuthoredObjects.Add(new AuthoredObject(authored, this, place));

    /// <summary>Registers an asset that the whole file describes. It will be filled, normalised and checked.</summary>
    public void RegisterAndFill(Asset asset)
    {
        Request.FillLater(asset, null, default, this);
        Register(asset, 0);
    }

    /// <summary>
    /// Counts the objects of the tree, because templates inside templates can multiply. False if there are too many.
    /// </summary>
    public bool CountObject(JsonElement at)
    {
        if (++loaded.SceneObjectCount == LoadedFile.MostSceneObjects)
            Fail(at, $"creates more than {LoadedFile.MostSceneObjects} objects from one file.");
        return loaded.SceneObjectCount < LoadedFile.MostSceneObjects;
    }

    /// <summary>Remembers that this file refers to another one.</summary>
    public void AddNeed(ContentItem item) => loaded.Needs.Add(item);

    /// <summary>Opens a file that this one includes. Null after an error, for example if the file would include itself.</summary>
    /// <param name="what">What "from" refers to here, for the error message.</param>
    public Scope? OpenIncluded(JsonElement from, string what)
    {
        if (from.ValueKind != JsonValueKind.String || Request.Index.Find(from.GetString()!) is not { } item)
        {
            Fail(from, from.ValueKind == JsonValueKind.String
                ? Request.Index.Explain(from.GetString()!)
                : $"should be the address of {what}.");
            return null;
        }

        var depth = 0;
        for (var outer = this; outer is not null; outer = outer.Outer)
        {
            if (outer.File.Item != item && ++depth < DeepestNesting)
                continue;
            Fail(from, outer.File.Item == item ? $"{item.Address} would contain itself." : $"is nested in {DeepestNesting} other files.");
            return null;
        }

        if (Request.OpenIncluded(item) is not { } file)
            return null;
        AddNeed(item);
        return new Scope(Request, loaded, file, this);
    }

    /// <summary>The type that "type" names. Null after an error.</summary>
    public Type? FindType(JsonElement json, Type wanted)
    {
        if (json.ValueKind != JsonValueKind.String)
            Fail(json, "should be the name of a type.");
        else if (Request.Types.Find(json.GetString()!, wanted, out var problem) is { } type)
            return type;
        else
            Fail(json, problem);
        return null;
    }

    /// <summary>Sets the fields of an object by their keys.</summary>
    /// <param name="tags">Keys that are no fields here, and are ignored.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Fill(object owner, JsonElement json, params ReadOnlySpan<string> tags)
    {
        if (json.ValueKind != JsonValueKind.Object)
        {
            Fail(json, $"should be {{ … }} with the fields of {owner.GetType().Spoken()}.");
            return;
        }

        var plan = AuthoredType.Of(owner.GetType());
        var next = 0;
        foreach (var property in json.EnumerateObject())
        {
            var key = JsonMarshal.GetRawUtf8PropertyName(property);
            var index = plan.Find(key, next);
            if (index < 0)
            {
                if (!IsTag(property, tags))
                    Fail(property.Value, $"{owner.GetType().Spoken()} has no field of this name.{Words.Near(property.Name, plan.Fields.Select(field => field.Key))}");
                continue;
            }

            next = index + 1;
            Fill(owner, plan.Fields[index], property.Value);
        }
    }

    private static bool IsTag(JsonProperty property, ReadOnlySpan<string> tags)
    {
        foreach (var tag in tags)
        {
            if (property.NameEquals(tag))
                return true;
        }

        return false;
    }

    public void Fill(object owner, AuthoredField field, JsonElement json)
    {
        var value = field.Read(json, this);
        if (value != Failed)
            field.Set(owner, value);
    }

    /// <summary>Finds what a text refers to: "#path:Component" in this file, "address" or "address:Component" in another.</summary>
    public object Resolve(JsonElement json, string text, Type wanted)
    {
        if (text.StartsWith('#'))
            return ResolveInFile(json, text[1..], wanted);
        var (address, component) = References.Split(text);
        if (Request.Index.Find(address) is not { } item)
            return Fail(json, Request.Index.Explain(address));
        AddNeed(item);
        if (Request.Load(item) is not { } contents)
            return Failed;
        return References.Pick(contents, component, wanted) ?? Fail(json, References.Explain(item.Address, contents, component, wanted));
    }

    /// <summary>Everything of the wanted type in a folder ("units/*"), in the order of the paths.</summary>
    public List<object> ResolveFolder(JsonElement json, Type wanted)
    {
        var found = new List<object>();
        var items = Request.Index.Below(json.GetString()![..^2]);
        if (wanted.IsAssignableTo(typeof(IAssetRef)))
        {
            foreach (var item in items)
            {
                var reference = NewAssetRef(wanted);
                if (!Request.MayHold(item, reference.Wanted))
                    continue;
                reference.Address = item.Address;
                found.Add(reference);
            }
        }
        else
        {
            foreach (var (item, asset) in Request.LoadAll(items, wanted))
            {
                AddNeed(item);
                found.Add(asset);
            }
        }

        if (found.Count == 0)
            Fail(json, $"finds no {wanted.Spoken()}.");
        return found;
    }

    /// <summary>Reads an <see cref="AssetRef{T}"/>, which doesn't load what it refers to.</summary>
    public object ReadAssetRef(JsonElement json, Type type)
    {
        var reference = NewAssetRef(type);
        if (json.GetString() is not { Length: > 0 } text)
            return reference;
        var (address, component) = References.Split(text);
        if (Request.Index.Find(address) is not { } item)
            return Fail(json, Request.Index.Explain(address));
        reference.Address = component is null ? item.Address : $"{item.Address}:{component}";
        return Request.Checks is not null && Resolve(json, text, reference.Wanted) == Failed ? Failed : reference;
    }

    private static IAssetRef NewAssetRef(Type type) => (IAssetRef)AuthoredType.Of(type).New();

    private object ResolveInFile(JsonElement json, string text, Type wanted)
    {
        if (Roots.Count == 0)
            return Fail(json, "should be an address: only in a template or a scene there are objects that '#' could mean.");
        var (path, component) = References.Split(text);
        var target = IsScene
            ? References.FindObject(Roots, path, "the scene", out var problem)
            : References.FindObject(Roots[0], path, out problem);
        if (target is null)
            return Fail(json, problem);
        return References.Pick([target], component, wanted) ?? Fail(json, References.Explain(target.Name, [target], component, wanted));
    }
}
