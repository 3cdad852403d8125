/*
 * Walks each path in "set" through the asset's current values and replaces the one at its end.
 * `Change` and `ChangeField` call each other, each taking one index or field name off the front,
 * and store the results on the way back up. The asset must already be filled, since paths lead
 * only through values that exist.
 */
using System.Collections;
using System.Text.Json;

namespace Engine.Reading;

/// <summary>Changes single values of an asset that is based on another one: "effects[0].affectData[1].health".</summary>
internal static class Overrides
{
    public static void Apply(object asset, JsonElement set, Scope scope)
    {
        if (set.ValueKind != JsonValueKind.Object)
        {
            scope.Fail(set, "should be { \"levels[2].title\": … }.");
            return;
        }

        foreach (var entry in set.EnumerateObject())
            Change(asset, null, entry.Name, entry.Value, scope);
    }

    /// <summary>Returns the changed value. A structure is changed as a copy, so the caller has to store it again.</summary>
    /// <param name="read">Reads a value of this type.</param>
    private static object? Change(object? value, ValueReader? read, ReadOnlySpan<char> path, JsonElement json, Scope scope)
    {
        // Comes before the null check, so a missing value can be set itself, but no path can lead
        // through it.
        if (path.IsEmpty)
            return read!(json, scope);
        if (value is null)
            return scope.Fail(json, $"can't be set: the value before '{path}' is missing.");
        // `read` is null only for the asset being changed, so that one passes while assets it
        // refers to are refused.
        if (read is not null && value is Asset or ISceneThing)
            return scope.Fail(json, $"would change {value} everywhere it is used. Make a new file with \"from\" and refer to that.");
        if (path[0] != '[')
            return ChangeField(value, path.TrimStart('.'), json, scope);

        var end = path.IndexOf(']');
        if (value is not IList list)
            return scope.Fail(json, $"looks for '{path}' in a {value.GetType().Spoken()}, which is no list.");
        // Only existing items can be changed: "[2]" fails in a list of 2.
        if (end < 0 || !int.TryParse(path[1..end], out var index) || index < 0 || index >= list.Count)
            return scope.Fail(json, $"looks for '{path}' in a list of {list.Count}.");
        var type = value.GetType();
        var item = Change(list[index], ValueReaders.Of(type.GetElementType() ?? type.GetGenericArguments()[0]), path[(end + 1)..], json, scope);
        if (item != Scope.Failed)
            list[index] = item;
        return value;
    }

    private static object ChangeField(object owner, ReadOnlySpan<char> path, JsonElement json, Scope scope)
    {
        // "effects[0].health" gives the key "effects" and leaves "[0].health"; after the index,
        // ".health" loses its dot and comes back here.
        var end = path.IndexOfAny('.', '[');
        var key = (end < 0 ? path : path[..end]).ToString();
        var fields = AuthoredType.Of(owner.GetType()).Fields;
        if (fields.FirstOrDefault(field => field.Key == key) is not { } field)
            return scope.Fail(json, $"{owner.GetType().Spoken()} has no field '{key}'.{Words.Near(key, fields.Select(one => one.Key))}");
        var value = Change(field.Get(owner), field.Read, end < 0 ? [] : path[end..], json, scope);
        // `Failed` marks an error already reported and must not be stored as a value.
        if (value != Scope.Failed)
            field.Set(owner, value);
        return owner;
    }
}
