/*
 * Walks the JSON of a template or scene from the outside in and builds the tree of objects at
 * once, while most values of fields are only queued with the request's FillLater. ReadObject makes
 * or includes an object, places it, and then handles its keys in a fixed order: fields and
 * ordinary keys, shorthands, and finally "set". Children go through ReadObject again, and an
 * included file gets a new TreeReader with its own scope. Errors are reported to the scope and
 * reading goes on with whatever can still be created.
 */
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;

namespace Engine.Reading;

/// <summary>
/// Creates the objects and components of a template or a scene. They are filled when all of them exist, because they
/// refer to each other.
/// </summary>
internal sealed class TreeReader(Scope scope)
{
    /// <summary>
    /// The keys that an object can have whatever its transform is. Each needs a case in Apply, or
    /// it ends up in the default branch there as an unknown name.
    /// </summary>
    private static readonly string[] Keys = ["name", "components", "children", "from", "set", "layer", "tag", "active", "transform"];
    /// <summary>
    /// Runs parallel to Keys, as KnownKey uses one index for both. It has to stay below Keys,
    /// because static fields are initialised in the order of the text.
    /// </summary>
    private static readonly byte[][] KeyBytes = [.. Keys.Select(Encoding.UTF8.GetBytes)];

    private readonly LoadRequest _request = scope.Request;

    /// <summary>
    /// Other keys beside "objects" are reported, but don't keep the objects from being read.
    /// </summary>
    public void ReadScene(JsonElement objects)
    {
        foreach (var property in scope.File.Root.EnumerateObject())
        {
            if (property.Name != "objects")
                scope.Fail(property.Value, "does not belong to a scene, which is { \"objects\": [ … ] }.");
        }

        // Without a parent each object becomes a root of the scope. The empty name means that each
        // has to bring its own.
        foreach (var json in ListOf(objects, "objects: [ { \"name\": … } ]"))
            ReadObject(json, null, "");
    }

    /// <param name="name">The object's name if the file gives none.</param>
    public SceneObject? ReadObject(JsonElement json, SceneObject? parent, string name)
    {
        if (json.ValueKind != JsonValueKind.Object)
        {
            scope.Fail(json, "should be an object of the scene: { \"name\": …, \"components\": [ … ] }.");
            return null;
        }

        // Comes before the object is created, so that nested templates stop multiplying at the
        // limit. The scope has reported the error.
        if (!scope.CountObject(json))
            return null;
        // An included object arrives complete with its components and children. The keys of this
        // file are then applied on top of it.
        var sceneObject = json.TryGetProperty("from"u8, out var from)
            ? Include(from)
            : new SceneObject(null, NewTransform(json, parent), "");
        if (sceneObject is null)
            return null;
        // Set before the keys are read, so that a "name" in the file wins.
        if (name.Length > 0)
            sceneObject.Name = name;
        // An included root is added to the roots of its own scope first, so "#path" in its file
        // starts there. The outer reader then places the same object in the outer tree.
        if (parent is not null)
            sceneObject.Place(parent);
        else
            scope.Roots.Add(sceneObject);
        // Taken from the finished object, because an included template may have brought another
        // type of transform.
        var placement = AuthoredType.Of(sceneObject.Transform.GetType());
        List<(string Key, JsonElement Json)>? shorthands = null;
        foreach (var property in json.EnumerateObject())
        {
            var key = JsonMarshal.GetRawUtf8PropertyName(property);
            // Fields of the transform come first, so one of them would win over an ordinary key or
            // shorthand of the same name.
            if (placement.Find(key, 0) is >= 0 and var field)
                _request.FillLater(sceneObject.Transform, placement.Fields[field], property.Value, scope);
            else if (KnownKey(key) is { } known)
            {
                // "set" can change anything in the object, so it is applied last.
                if (known != "set")
                    Apply(sceneObject, known, property.Value);
            }
            else if (Shorthands.Knows(property.Name))
                (shorthands ??= []).Add((property.Name, property.Value));
            else
                Apply(sceneObject, property.Name, property.Value);
        }

        // Waits until all keys have been seen, so a shorthand finds the components that the file
        // lists, even if "components" is written after it.
        if (shorthands is not null)
            Shorthands.Apply(sceneObject, shorthands, scope);
        // The children exist by now, so the paths in "set" can lead to them.
        if (json.TryGetProperty("set"u8, out var set))
            Apply(sceneObject, "set", set);
        // With "from", the reader of the included file has already registered this transform.
        // Registering it here too would enter it twice.
        if (sceneObject.Transform is INormalised && !json.TryGetProperty("from"u8, out _))
            scope.Register(sceneObject.Transform, scope.File.PlaceOf(json));

        // Tested last, because the name can come from the caller, the template or the object's
        // keys. The object is returned all the same, so that its other errors are found.
        if (sceneObject.Name.Length == 0)
            scope.Fail(json, "needs a name.");
        return sceneObject;
    }

    /// <summary>
    /// Creates the template of another file again. A copy of the loaded one would have been normalised already, without
    /// the changes that the outer file makes.
    /// </summary>
    private SceneObject? Include(JsonElement from)
    {
        if (scope.OpenIncluded(from, "a template") is not { } inner)
            return null;
        var item = inner.File.Item;
        // A file with "type" or "objects" at its top describes something other than a template.
        // The template's root takes the name of its file if it gives none.
        if (!inner.File.Has("type"u8, out _) && !inner.File.Has("objects"u8, out _))
            return new TreeReader(inner).ReadObject(inner.File.Root, null, item.Name);
        scope.Fail(from, $"{item.Address} is no template.");
        return null;
    }

    /// <summary>
    /// Handles one key, both from the object itself and from a "set" entry that names no component.
    /// The values read here take effect at once, whereas those for the transform are queued.
    /// </summary>
    private void Apply(SceneObject sceneObject, string key, JsonElement json)
    {
        switch (key)
        {
            case "from":
                break;
            case "name":
                // Read gives null if the value can't be read, and the object then keeps the name
                // it had.
                if (Read<string>(json) is { } name)
                    sceneObject.Name = name;
                break;
            case "tag":
                sceneObject.Tag = Read<string>(json) ?? "";
                break;
            case "layer":
                // Read as a nullable number, because a failed read would otherwise look like layer
                // 0.
                if (Read<int?>(json) is { } layer)
                {
                    if (layer is < 0 or > 31)
                        scope.Fail(json, "should be a layer from 0 to 31.");
                    else
                        sceneObject.Layer = layer;
                }

                break;
            case "active":
                // A value that can't be read leaves the object active.
                sceneObject.SetActiveSilently(Read<bool?>(json) ?? true);
                break;
            case "transform":
                // Null in place of a field hands over the JSON as a whole, not the value of a
                // single field.
                _request.FillLater(sceneObject.Transform, null, json, scope);
                break;
            case "components":
                foreach (var component in ListOf(json, "components: [ { \"type\": … } ]"))
                    AddComponent(sceneObject, component);
                break;
            case "children":
                foreach (var child in ListOf(json, "children: [ { \"name\": … } ]"))
                    ReadObject(child, sceneObject, "");
                break;
            case "set" when json.ValueKind == JsonValueKind.Object:
                foreach (var entry in json.EnumerateObject())
                    Override(sceneObject, entry);
                break;
            case "set":
                scope.Fail(json, "should be { \"Arm:MeshRenderer.materials\": … }.");
                break;
            default:
                // Reached for a field of the transform when an override names it, as in
                // "Arm.width". ReadObject queues such fields itself without coming here.
                var fields = AuthoredType.Of(sceneObject.Transform.GetType()).Fields;
                if (fields.FirstOrDefault(field => field.Key == key) is { } placed)
                    _request.FillLater(sceneObject.Transform, placed, json, scope);
                else
                    scope.Fail(json, $"an object has nothing of this name.{Words.Near(key, Keys.Concat(fields.Select(field => field.Key)).Concat(Shorthands.Keys))}");
                break;
        }
    }

    private void AddComponent(SceneObject sceneObject, JsonElement json)
    {
        // TryGetProperty throws on anything but an object, so the kind is tested first.
        if (json.ValueKind != JsonValueKind.Object || !json.TryGetProperty("type"u8, out var name))
        {
            scope.Fail(json, "should be a component: { \"type\": … }.");
            return;
        }

        if (scope.FindType(name, typeof(SceneComponent)) is not { } type)
            return;
        // An object gets its one transform when it is created, so another must not be attached as
        // a component.
        if (type.IsAssignableTo(typeof(Transform)))
        {
            scope.Fail(name, "is given by the object's \"transform\".");
            return;
        }

        var component = (SceneComponent)AuthoredType.Of(type).New();
        // Read at once, so that the component already has its state when it is attached. Its
        // fields are queued after that.
        if (json.TryGetProperty("on"u8, out var on))
            component.SetFlagSilently(Read<bool?>(on) ?? true);
        sceneObject.Attach(component);
        scope.RegisterAndFill(component, json);
    }

    /// <summary>"Arm:MeshRenderer.materials", ":Health.points" or "Arm.active".</summary>
    private void Override(SceneObject sceneObject, JsonProperty entry)
    {
        // "Arm:MeshRenderer.materials" is cut at the last dot into "Arm:MeshRenderer" and
        // "materials", and Split gives "Arm" and "MeshRenderer". Without a dot, as in "active",
        // the path is empty and the whole text is the key, so it concerns this object.
        var dot = entry.Name.LastIndexOf('.');
        var (path, component) = References.Split(entry.Name[..Math.Max(dot, 0)]);
        var key = entry.Name[(dot + 1)..];
        if (References.FindObject(sceneObject, path, out var problem) is not { } target)
        {
            scope.Fail(entry.Value, problem);
            return;
        }

        // Without a component the key is one of the object's own, and is treated as if it were
        // written there.
        if (component is null)
        {
            if (Shorthands.Knows(key))
                Shorthands.Apply(target, [(key, entry.Value)], scope);
            else
                Apply(target, key, entry.Value);
            return;
        }

        // Any component is allowed as the type, so the name alone decides, with an index such as
        // "[1]" if need be.
        if (References.Pick([target], component, typeof(SceneComponent)) is not SceneComponent found)
            scope.Fail(entry.Value,
                $"{target.Name} has no {component}.{Words.Near(component, target.ComponentList.Select(one => one.GetType().Name))}");
        else if (key == "on")
            found.SetFlagSilently(Read<bool?>(entry.Value) ?? true);
        else if (AuthoredType.Of(found.GetType()).Fields.FirstOrDefault(field => field.Key == key) is { } field)
            _request.FillLater(found, field, entry.Value, scope);
        else
            scope.Fail(entry.Value, $"{component} has no field '{key}'.{Words.Near(key, AuthoredType.Of(found.GetType()).Fields.Select(one => one.Key))}");
    }

    /// <summary>
    /// A transform of the type that "transform" names or whose keys the object uses; otherwise of the same type as the
    /// parent's.
    /// </summary>
    private Transform NewTransform(JsonElement json, SceneObject? parent)
    {
        // If FindType can't find the named type, it has reported that, and the parent's type is
        // used so that reading can go on. The keys are only consulted while the type is still the
        // plain Transform: a child of a UiRect stays a UiRect.
        var type = parent?.Transform.GetType() ?? typeof(Transform);
        if (json.TryGetProperty("transform"u8, out var own) && own.ValueKind == JsonValueKind.Object && own.TryGetProperty("type"u8, out var name))
            type = scope.FindType(name, typeof(Transform)) ?? type;
        else if (type == typeof(Transform))
            type = FindTransform(json) ?? type;
        return (Transform)AuthoredType.Of(type).New();
    }

    private Type? FindTransform(JsonElement json)
    {
        foreach (var property in json.EnumerateObject())
        {
            var key = JsonMarshal.GetRawUtf8PropertyName(property);
            // Keys that any object or a plain Transform can have say nothing about the type.
            if (KnownKey(key) is not null || AuthoredType.Of(typeof(Transform)).Find(key, 0) >= 0)
                continue;
            // Shorthands refuse objects without a UiRect, so using one is enough to decide.
            if (Shorthands.Knows(property.Name))
                return typeof(UiRect);
            // The first key that some type has as a field settles it, and among several such types
            // their order in the list does.
            foreach (var type in _request.Types.Transforms)
            {
                if (AuthoredType.Of(type).Find(key, 0) >= 0)
                    return type;
            }
        }

        return null;
    }

    /// <summary>
    /// Compares the raw bytes, which spares creating a string for each key. The match is exact,
    /// including upper and lower case.
    /// </summary>
    private static string? KnownKey(ReadOnlySpan<byte> key)
    {
        for (var i = 0; i < KeyBytes.Length; i++)
        {
            if (key.SequenceEqual(KeyBytes[i]))
                return Keys[i];
        }

        return null;
    }

    private JsonElement.ArrayEnumerator ListOf(JsonElement json, string form)
    {
        if (json.ValueKind == JsonValueKind.Array)
            return json.EnumerateArray();
        scope.Fail(json, $"should be {form}.");
        // The default enumerator has no items, so the caller's loop simply doesn't run after the
        // error.
        return default;
    }

    /// <summary>
    /// The failure marker is no T, so it becomes the default, which is null for the texts and
    /// nullable types used here. The error has been reported by then, and the callers only choose
    /// what to fall back on.
    /// </summary>
    private T? Read<T>(JsonElement json) => ValueReaders.Of(typeof(T))(json, scope) is T value ? value : default;
}
