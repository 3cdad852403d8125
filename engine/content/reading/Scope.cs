using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace Engine.Reading;

/// <summary>The context in which a value is read: its file, and the tree in which "#path" is looked up.</summary>
internal sealed class Scope(Loading loading, Made made, ContentFile file, Scope? outer = null)
{
    private const int DeepestNesting = 20;

    /// <summary>The result for a value that could not be read. The error has been reported.</summary>
    public static readonly object Failed = new();

    public Loading Loading { get; } = loading;

    public ContentFile File { get; } = file;

    /// <summary>The file that includes this one.</summary>
    public Scope? Outer { get; } = outer;

    /// <summary>The template's root, or the roots of the scene.</summary>
    public List<SceneObject> Roots => field ??= [];

    public bool IsScene { get; set; }

    public object Fail(JsonElement at, string message) => Fail(File.PlaceOf(at), message);

    public object Fail(int place, string message, string below = "")
    {
        Loading.Errors.Add(File.Error(place, message, below));
        return Failed;
    }

    /// <summary>Reports a value that is written in another way than <paramref name="wanted"/>.</summary>
    public object Wrong(JsonElement value, string wanted)
    {
        var text = value.GetRawText();
        return Fail(value, $"should be {wanted}, but is {(text.Length > 40 ? text[..40] + " …" : text)}.");
    }

    /// <summary>
    /// Reports something that is wrong although each of its values can be read. The fault of a template can come from a file
    /// that contains it. So the error names that file too, if the template alone doesn't have the same error.
    /// </summary>
    public void Refuse(int place, string message, string below)
    {
        var own = File.Error(place, message, below);
        var error = own;
        for (var user = Outer; user is not null && !Loading.Errors.Contains(error); user = user.Outer)
            error = own with { Path = $"{own.Path} in {user.File.Item.File}".TrimStart() };
        Loading.Errors.Add(error);
    }

    /// <summary>Reports a missing value, unless there is already another error for the same place.</summary>
    public void Miss(int place, string below)
    {
        var error = File.Error(place, "is required, but nothing is set.", below);
        if (!Loading.Errors.Any(other => other.File == error.File && other.Path == error.Path))
            Loading.Errors.Add(error);
    }

    /// <summary>Registers an asset or a component that the file describes. It will be filled, normalised and checked.</summary>
    public void Own(object thing, JsonElement json)
    {
        Loading.FillLater(thing, null, json, this);
        made.Owners.Add(new Owner(thing, this, File.PlaceOf(json)));
    }

    /// <summary>Registers an object that the file describes in several places, and that is filled from there.</summary>
    public void Own(object thing, int place) => made.Owners.Add(new Owner(thing, this, place));

    /// <summary>Registers an asset that the whole file describes.</summary>
    public void Own(Asset asset)
    {
        Loading.FillLater(asset, null, default, this);
        made.Owners.Add(new Owner(asset, this, 0));
    }

    /// <summary>
    /// Counts the objects of the tree, because templates inside templates can multiply. False if there are too many.
    /// </summary>
    public bool Count(JsonElement at)
    {
        if (++made.Objects == Made.MostObjects)
            Fail(at, $"creates more than {Made.MostObjects} objects from one file.");
        return made.Objects < Made.MostObjects;
    }

    /// <summary>Remembers that this file refers to another one.</summary>
    public void Need(ContentItem item) => made.Needs.Add(item);

    /// <summary>Opens a file that this one includes. Null after an error, for example if the file would include itself.</summary>
    /// <param name="what">What "from" refers to here, for the error message.</param>
    public Scope? TakeIn(JsonElement from, string what)
    {
        if (from.ValueKind != JsonValueKind.String || Loading.Index.Find(from.GetString()!) is not { } item)
        {
            Fail(from, from.ValueKind == JsonValueKind.String ? Loading.Index.Explain(from.GetString()!) : $"should be the address of {what}.");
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

        if (Loading.OpenTree(item) is not { } file)
            return null;
        Need(item);
        return new Scope(Loading, made, file, this);
    }

    /// <summary>The type that "type" names. Null after an error.</summary>
    public Type? FindType(JsonElement json, Type wanted)
    {
        if (json.ValueKind != JsonValueKind.String)
            Fail(json, "should be the name of a type.");
        else if (Loading.Types.Find(json.GetString()!, wanted, out var problem) is { } type)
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
    public object Refer(JsonElement json, string text, Type wanted)
    {
        if (text.StartsWith('#'))
            return ReferInside(json, text[1..], wanted);
        var (address, component) = References.Split(text);
        if (Loading.Index.Find(address) is not { } item)
            return Fail(json, Loading.Index.Explain(address));
        Need(item);
        if (Loading.Bring(item) is not { } there)
            return Failed;
        return References.Pick(there, component, wanted) ?? Fail(json, References.Explain(item.Address, there, component, wanted));
    }

    /// <summary>Everything of the wanted type in a folder ("units/*"), in the order of the paths.</summary>
    public List<object> ReferAll(JsonElement json, Type wanted)
    {
        var found = new List<object>();
        var items = Loading.Index.Below(json.GetString()![..^2]);
        if (wanted.IsAssignableTo(typeof(IAssetRef)))
        {
            foreach (var item in items)
            {
                var name = NewAssetRef(wanted);
                if (!Loading.MayHold(item, name.Wanted))
                    continue;
                name.Address = item.Address;
                found.Add(name);
            }
        }
        else
        {
            foreach (var (item, thing) in Loading.BringAll(items, wanted))
            {
                Need(item);
                found.Add(thing);
            }
        }

        if (found.Count == 0)
            Fail(json, $"finds no {wanted.Spoken()}.");
        return found;
    }

    /// <summary>Reads an <see cref="AssetRef{T}"/>, which doesn't load what it refers to.</summary>
    public object ReadAssetRef(JsonElement json, Type type)
    {
        var name = NewAssetRef(type);
        if (json.GetString() is not { Length: > 0 } text)
            return name;
        var (address, component) = References.Split(text);
        if (Loading.Index.Find(address) is not { } item)
            return Fail(json, Loading.Index.Explain(address));
        name.Address = component is null ? item.Address : $"{item.Address}:{component}";
        return Loading.IsThorough && Refer(json, text, name.Wanted) == Failed ? Failed : name;
    }

    private static IAssetRef NewAssetRef(Type type) => (IAssetRef)AuthoredType.Of(type).New();

    private object ReferInside(JsonElement json, string text, Type wanted)
    {
        if (Roots.Count == 0)
            return Fail(json, "should be an address: only in a template or a scene there are objects that '#' could mean.");
        var (path, component) = References.Split(text);
        var there = IsScene
            ? References.FindObject(Roots, path, "the scene", out var problem)
            : References.FindObject(Roots[0], path, out problem);
        if (there is null)
            return Fail(json, problem);
        return References.Pick([there], component, wanted) ?? Fail(json, References.Explain(there.Name, [there], component, wanted));
    }
}
