/*
 * Keeps a dictionary equal on the server and its clients by turning each mutation into a Step. The
 * mutating members hand a Step to Change of the base class, which refuses it on a pure client,
 * runs Apply, stores the step for sending if the owner wants it, and raises Changed. A receiver
 * decodes the steps with Read and runs them through the same Apply, so they have to arrive in the
 * order in which they were made. WriteAll and ReadAll transfer the whole content instead and raise
 * nothing.
 */
using System.Collections;

namespace Engine;

/// <summary>A dictionary that the server changes and all clients receive.</summary>
public sealed class SyncDictionary<TKey, TValue> : SyncCollection<SyncDictionary<TKey, TValue>.Step>, IReadOnlyDictionary<TKey, TValue>
    where TKey : notnull
{
    private readonly Dictionary<TKey, TValue> _values = [];

    /// <summary>Raised after each change, with its kind, the key, the old and the new value.</summary>
    public event Action<KeyedChange, TKey, TValue, TValue>? Changed;

    public int Count => _values.Count;

    public Dictionary<TKey, TValue>.KeyCollection Keys => _values.Keys;

    public Dictionary<TKey, TValue>.ValueCollection Values => _values.Values;

    IEnumerable<TKey> IReadOnlyDictionary<TKey, TValue>.Keys => Keys;

    IEnumerable<TValue> IReadOnlyDictionary<TKey, TValue>.Values => Values;

    public TValue this[TKey key]
    {
        get => _values[key];
        // The current content decides the kind: in {a: 1}, writing a gives Set and writing b gives
        // Add. Apply needs the right one, because Add throws for a known key and Set for an
        // unknown one.
        set => Change(new Step(_values.ContainsKey(key) ? KeyedChange.Set : KeyedChange.Add, key, value));
    }

    /// <summary>Throws an exception if the key already exists.</summary>
    public void Add(TKey key, TValue value) => Change(new Step(KeyedChange.Add, key, value));

    /// <summary>
    /// False means a missing key or a client that may not change anything; neither makes a step.
    /// </summary>
    public bool Remove(TKey key) => _values.ContainsKey(key) && Change(new Step(KeyedChange.Remove, key, default!));

    public void Clear()
    {
        if (_values.Count > 0)
            Change(new Step(KeyedChange.Clear, default!, default!));
    }

    public bool ContainsKey(TKey key) => _values.ContainsKey(key);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => _values.TryGetValue(key, out value);

    public Dictionary<TKey, TValue>.Enumerator GetEnumerator() => _values.GetEnumerator();

    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal override void WriteAll(NetWriter writer)
    {
        // The count comes first because ReadAll has no other sign of where the pairs end.
        writer.WriteVarUInt((uint)_values.Count);
        foreach (var (key, value) in _values)
        {
            writer.Write(key);
            writer.Write(value);
        }
    }

    internal override void ReadAll(NetReader reader)
    {
        _values.Clear();
        for (var left = reader.ReadVarUInt(); left > 0; left--)
            _values.Add(reader.Read<TKey>(), reader.Read<TValue>());
    }

    private protected override void Apply(ref Step step)
    {
        switch (step.Kind)
        {
            case KeyedChange.Add:
                _values.Add(step.Key, step.Value);
                break;
            case KeyedChange.Set:
                // Read before the overwrite, so that the event can report it; a missing key throws
                // here, before anything has changed.
                step.Old = _values[step.Key];
                _values[step.Key] = step.Value;
                break;
            case KeyedChange.Remove:
                _values.Remove(step.Key, out step.Old!);
                break;
            default:
                _values.Clear();
                break;
        }
    }

    private protected override void RaiseChanged(in Step step) => Changed?.Invoke(step.Kind, step.Key, step.Old, step.Value);

    private protected override void Write(NetWriter writer, in Step step)
    {
        writer.WriteByte((byte)step.Kind);
        // Remove needs no value, and Clear nothing but its kind. Old is not sent, since the
        // receiver's Apply takes it from its own copy.
        if (step.Kind != KeyedChange.Clear)
            writer.Write(step.Key);
        if (step.Kind is KeyedChange.Add or KeyedChange.Set)
            writer.Write(step.Value);
    }

    private protected override Step Read(NetReader reader)
    {
        var kind = (KeyedChange)reader.ReadByte();
        // An unknown kind has to stop the reading, because the length of what follows it is
        // unknown.
        return kind switch
        {
            KeyedChange.Add or KeyedChange.Set => new Step(kind, reader.Read<TKey>(), reader.Read<TValue>()),
            KeyedChange.Remove => new Step(kind, reader.Read<TKey>(), default!),
            KeyedChange.Clear => new Step(kind, default!, default!),
            _ => throw new BadDataException($"A dictionary knows no change {kind}."),
        };
    }

    /// <summary>One change.</summary>
    public struct Step
    {
        internal readonly KeyedChange Kind;
        internal readonly TKey Key;
        internal readonly TValue Value;
        internal TValue Old;

        internal Step(KeyedChange kind, TKey key, TValue value) => (Kind, Key, Value, Old) = (kind, key, value, default!);
    }
}
