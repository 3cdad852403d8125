using Engine;

namespace Corestone.Runtime;

/// <summary>The allowed values: none, all, or those in a list.</summary>
public class MultipleValue<T> : INormalised
{
    [Authored] public Type ValueType;
    [Authored] public T[] Values = [];

    private HashSet<T>? _cache;

    public MultipleValue(bool any) => ValueType = any ? Type.Any : Type.None;

    public MultipleValue(T[] values)
    {
        Values = values;
        ValueType = Type.Optional;
    }

    /// <summary>For content, which fills the fields.</summary>
    protected MultipleValue()
    {
    }

    public enum Type
    {
        None = 0,
        Any = 1,
        Optional = 2,
    }

    public bool Any => ValueType == Type.Any;

    public bool AreValuesShouldBeEmpty => ValueType != Type.Optional;

    /// <summary>Created at its first use; later changes of the list have no effect.</summary>
    private HashSet<T> Cache => _cache ??= [.. Values];

    public bool Has(T value) => ValueType switch
    {
        Type.Optional => Cache.Contains(value),
        Type.Any => true,
        Type.None => false,
        _ => throw new ArgumentOutOfRangeException(nameof(ValueType), ValueType, null),
    };

    /// <summary>
    /// Whether the two lists have a value in common. If all values are allowed, there is no list, so nothing overlaps.
    /// </summary>
    public bool Overlaps(MultipleValue<T> other) => Cache.Overlaps(other.Cache);

    void INormalised.Normalise(string address)
    {
        OnTypeChanged();
        OnValuesChanged();
        if (!ContainsOnlyUniqueValues())
            throw new InvalidOperationException("lists a value twice.");
    }

    /// <summary>Removes the list if it isn't used.</summary>
    public void OnTypeChanged()
    {
        if (AreValuesShouldBeEmpty)
            Values = [];
    }

    public bool ContainsOnlyUniqueValues() => Values.Distinct().Count() == Values.Length;

    /// <summary>For derived classes that store more than the list.</summary>
    protected virtual void OnValuesChanged()
    {
    }
}
