using System.Collections;

namespace Engine;

/// <summary>
/// Maps the objects and components of a template to those of its copy. In the copied values, references inside the tree
/// then point to the copy; references to assets and to objects outside the tree stay the same; lists and records are
/// copied.
/// </summary>
public sealed class CopyMap
{
    private readonly Dictionary<object, object> _twins = new(ReferenceEqualityComparer.Instance);

    internal void Add(object original, object twin) => _twins.Add(original, twin);

    internal void Clear() => _twins.Clear();

    [return: NotNullIfNotNull(nameof(thing))]
    public T? Redirect<T>(T? thing) where T : class =>
        thing is not null && _twins.TryGetValue(thing, out var twin) ? (T)twin : thing;

    /// <summary>Copies a value of any authored kind.</summary>
    [return: NotNullIfNotNull(nameof(value))]
    public object? Copy(object? value)
    {
        switch (value)
        {
            case null or string or Asset or Delegate or Type:
                return value;
            case ISceneThing:
                return Redirect(value);
            case ICopiesItself own:
                return own.CopyInto(this);
            case Array array:
                var copies = Array.CreateInstance(array.GetType().GetElementType()!, array.Length);
                for (var i = 0; i < copies.Length; i++)
                    copies.SetValue(Copy(array.GetValue(i)), i);
                return copies;
            case IDictionary entries:
                var map = (IDictionary)Activator.CreateInstance(value.GetType())!;
                foreach (DictionaryEntry entry in entries)
                    map.Add(Copy(entry.Key)!, Copy(entry.Value));
                return map;
            case IList items when value.GetType().IsGenericType:
                var list = (IList)Activator.CreateInstance(value.GetType())!;
                foreach (var item in items)
                    list.Add(Copy(item));
                return list;
        }

        var plan = AuthoredType.Of(value.GetType());
        if (plan.Fields.Count == 0 && plan.Type.IsValueType)
            return value;
        var copy = plan.New();
        plan.Copy(value, copy, this);
        return copy;
    }

    internal T[]? CopyPlain<T>(T[]? values) => values?.AsSpan().ToArray();

    internal List<T>? CopyPlain<T>(List<T>? values) => values is null ? null : [.. values];
}
