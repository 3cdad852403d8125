/*
 * Replicates an ordered list through steps that name positions. A mutating member passes a Step to
 * Change of the base class, whose call of Apply edits the items and fills in the old element
 * before the step is stored and Changed is raised. A position is valid only for the list as the
 * earlier steps left it, so a receiver reads and applies one step at a time, in the order sent.
 * WriteAll and ReadAll transfer the whole content without steps.
 */
using System.Collections;

namespace Engine;

/// <summary>
/// The numeric values are sent as one byte, so reordering the members changes the format on the
/// wire.
/// </summary>
public enum ListChange : byte
{
    Add,
    Set,
    Insert,
    RemoveAt,
    Clear,
}

/// <summary>A list that the server changes and all clients receive.</summary>
public sealed class SyncList<T> : SyncCollection<SyncList<T>.Step>, IReadOnlyList<T>
{
    private readonly List<T> _items = [];

    /// <summary>Raised after each change, with its kind, the index, the old and the new element.</summary>
    public event Action<ListChange, int, T, T>? Changed;

    public int Count => _items.Count;

    public T this[int index]
    {
        get => _items[index];
        set => Change(new Step(ListChange.Set, index, value));
    }

    /// <summary>
    /// The index serves just the event, as Apply appends regardless: in a list of three, the new
    /// element is reported at 3.
    /// </summary>
    public void Add(T item) => Change(new Step(ListChange.Add, _items.Count, item));

    public void Insert(int index, T item) => Change(new Step(ListChange.Insert, index, item));

    public void RemoveAt(int index) => Change(new Step(ListChange.RemoveAt, index, default!));

    public bool Remove(T item)
    {
        var index = _items.IndexOf(item);
        // The item becomes a position, so a receiver doesn't have to search: with [a, b, a],
        // removing a sends index 0.
        return index >= 0 && Change(new Step(ListChange.RemoveAt, index, default!));
    }

    public void Clear()
    {
        if (_items.Count > 0)
            Change(new Step(ListChange.Clear, 0, default!));
    }

    public bool Contains(T item) => _items.Contains(item);

    public int IndexOf(T item) => _items.IndexOf(item);

    public List<T>.Enumerator GetEnumerator() => _items.GetEnumerator();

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
        _items.Clear();
        for (var left = reader.ReadVarUInt(); left > 0; left--)
            _items.Add(reader.Read<T>());
    }

    private protected override void Apply(ref Step step)
    {
        switch (step.Kind)
        {
            case ListChange.Add:
                _items.Add(step.Item);
                break;
            case ListChange.Set:
                step.Old = _items[step.Index];
                _items[step.Index] = step.Item;
                break;
            case ListChange.Insert:
                _items.Insert(step.Index, step.Item);
                break;
            case ListChange.RemoveAt:
                // Fetched first, because after the removal this index holds the next element or
                // none. A bad index throws here, with the list unchanged.
                step.Old = _items[step.Index];
                _items.RemoveAt(step.Index);
                break;
            default:
                _items.Clear();
                break;
        }
    }

    private protected override void RaiseChanged(in Step step) => Changed?.Invoke(step.Kind, step.Index, step.Old, step.Item);

    private protected override void Write(NetWriter writer, in Step step)
    {
        writer.WriteByte((byte)step.Kind);
        // Add goes out without its index, which the receiver takes from its own count. A negative
        // index can't get this far, because Apply throws on it before the step is stored.
        if (step.Kind is ListChange.Set or ListChange.Insert or ListChange.RemoveAt)
            writer.WriteVarUInt((uint)step.Index);
        if (step.Kind is ListChange.Add or ListChange.Set or ListChange.Insert)
            writer.Write(step.Item);
    }

    private protected override Step Read(NetReader reader)
    {
        var kind = (ListChange)reader.ReadByte();
        // The count is right for Add because the base class applies each step before it reads the
        // next: two adds to three elements get 3 and 4.
        return kind switch
        {
            ListChange.Add => new Step(kind, _items.Count, reader.Read<T>()),
            ListChange.Set or ListChange.Insert => new Step(kind, (int)reader.ReadVarUInt(), reader.Read<T>()),
            ListChange.RemoveAt => new Step(kind, (int)reader.ReadVarUInt(), default!),
            ListChange.Clear => new Step(kind, 0, default!),
            _ => throw new BadDataException($"A list knows no change {kind}."),
        };
    }

    /// <summary>One change.</summary>
    public struct Step
    {
        internal readonly ListChange Kind;
        internal readonly int Index;
        internal readonly T Item;
        internal T Old;

        internal Step(ListChange kind, int index, T item) => (Kind, Index, Item, Old) = (kind, index, item, default!);
    }
}
