/*
 * Converts parsed JSON to objects by recursing on the wanted type: plain values and vectors
 * directly, dictionaries and authored types entry by entry. Content.Load throws at the call
 * itself, before there is a task to await.
 */
namespace Engine;

// Stand-ins for what is being built right now. Whoever brings the real type deletes its line here.
public class Content { public Task<T> Load<T>(string a, IProgress<float>? p = null, CancellationToken t = default) where T : Asset => throw new NotImplementedException(); }

/// <summary>Reads the theme until content can.</summary>
internal static class StandInReader
{
    public static object Read(System.Text.Json.JsonElement json, Type type)
    {
        // A float? equals none of the types compared below, so it is unwrapped to float first.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return json.GetString()!;
        if (type == typeof(float)) return json.GetSingle();
        if (type.IsEnum) return Enum.Parse(type, json.GetString()!);
        if (type == typeof(Vector2)) return new Vector2(json[0].GetSingle(), json[1].GetSingle());
        if (type == typeof(Vector4)) return new Vector4(json[0].GetSingle(), json[1].GetSingle(), json[2].GetSingle(), json[3].GetSingle());
        if (type.IsAssignableTo(typeof(System.Collections.IDictionary)))
        {
            var map = (System.Collections.IDictionary)Activator.CreateInstance(type)!;
            // Names are added as string keys, so the map must accept those; a repeated name throws
            // in Add.
            foreach (var entry in json.EnumerateObject())
                map.Add(entry.Name, Read(entry.Value, type.GetGenericArguments()[1]));
            return map;
        }

        var plan = AuthoredType.Of(type);
        var thing = plan.New();
        foreach (var entry in json.EnumerateObject())
        {
            // Single throws if no field has this key; fields that the JSON omits keep what New
            // gave them.
            var field = plan.Fields.Single(field => field.Key == entry.Name);
            field.Set(thing, Read(entry.Value, field.Type));
        }

        return thing;
    }
}
