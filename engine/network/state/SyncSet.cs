/*
 * Replicates a set of unique items. Add, Remove and Clear first check the content, so a call that
 * would change nothing ends without a step, an event or traffic; the others go through Change of
 * the base class, which applies, stores and announces them. A receiver decodes each step with Read
 * and repeats it on its own set through Apply. Since an element has no old value, a Step needs no
 * field for one and stays readonly.
 */
using System.Collections;

namespace Engine;

/// <summary>A set that the server changes and all clients receive.</summary>
public sealed class SyncSet<T> : SyncCollection<SyncSet<T>.Step>, IReadOnlyCollection<T>
{
    private readonly HashSet<T> _items = [];

    /// <summary>Raised after each change, with its kind and the element.</summary>
    public event Action<KeyedChange, T>? Changed;

    public int Count => _items.Count;

    /// <summary>False if the set already contains the item.</summary>
    public bool Add(T item) => !_items.Contains(item) && Change(new Step(KeyedChange.Add, item));

    /// <summary>
    /// Also false on a client, where Change refuses; the item is then still in the set.
    /// </summary>
    public bool Remove(T item) => _items.Contains(item) && Change(new Step(KeyedChange.Remove, item));

    public void Clear()
    {
        if (_items.Count > 0)
            Change(new Step(KeyedChange.Clear, default!));
    }

    public bool Contains(T item) => _items.Contains(item);

    public HashSet<T>.Enumerator GetEnumerator() => _items.GetEnumerator();

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal override void WriteAll(NetWriter writer)
    {
        writer.WriteVarUInt((uint)_items.Count);
        foreach (var item in _items)
            writer.Write(item);
    }

    internal override void ReadAll(NetReader reader)
    {
        // The received content replaces the old one, so leftovers of an earlier state can't
        // survive.
        _items.Clear();
        for (var left = reader.ReadVarUInt(); left > 0; left--)
            _items.Add(reader.Read<T>());
    }

    private protected override void Apply(ref Step step)
    {
        // The last branch stands for Clear: neither the members above nor Read make a step of kind
        // Set.
        if (step.Kind == KeyedChange.Add)
            _items.Add(step.Item);
        else if (step.Kind == KeyedChange.Remove)
            _items.Remove(step.Item);
        else
            _items.Clear();
    }

    private protected override void RaiseChanged(in Step step) => Changed?.Invoke(step.Kind, step.Item);

    private protected override void Write(NetWriter writer, in Step step)
    {
        writer.WriteByte((byte)step.Kind);
        if (step.Kind != KeyedChange.Clear)
            writer.Write(step.Item);
    }

    private protected override Step Read(NetReader reader)
    {
        var kind = (KeyedChange)reader.ReadByte();
        // Set is a valid KeyedChange but not here, so it is rejected like an unknown number.
        return kind switch
        {
            KeyedChange.Add or KeyedChange.Remove => new Step(kind, reader.Read<T>()),
            KeyedChange.Clear => new Step(kind, default!),
            _ => throw new BadDataException($"A set knows no change {kind}."),
        };
    }

    /// <summary>One change.</summary>
    public readonly struct Step
    {
        internal readonly KeyedChange Kind;
        internal readonly T Item;

        internal Step(KeyedChange kind, T item) => (Kind, Item) = (kind, item);
    }
}
