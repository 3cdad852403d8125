using Engine;

namespace Corestone.Runtime;

/// <summary>Which values are admitted: none, any, or those that are listed.</summary>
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

    /// <summary>Made on first use; what is listed later goes unseen.</summary>
    private HashSet<T> Cache => _cache ??= [.. Values];

    public bool Has(T value) => ValueType switch
    {
        Type.Optional => Cache.Contains(value),
        Type.Any => true,
        Type.None => false,
        _ => throw new ArgumentOutOfRangeException(nameof(ValueType), ValueType, null),
    };

    /// <summary>Whether both list a value in common. Only lists count: two that admit any value don't overlap.</summary>
    public bool Overlaps(MultipleValue<T> other) => Cache.Overlaps(other.Cache);

    void INormalised.Normalise(string address)
    {
        OnTypeChanged();
        OnValuesChanged();
        if (!ContainsOnlyUniqueValues())
            throw new InvalidOperationException("lists a value twice.");
    }

    /// <summary>A list that doesn't count is discarded.</summary>
    public void OnTypeChanged()
    {
        if (AreValuesShouldBeEmpty)
            Values = [];
    }

    public bool ContainsOnlyUniqueValues() => Values.Distinct().Count() == Values.Length;

    /// <summary>For kinds that keep more than the list itself.</summary>
    protected virtual void OnValuesChanged()
    {
    }
}
