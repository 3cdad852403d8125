using System.Collections;

namespace Vortane;

/// <summary>
/// A copy of a list, for enumerating it while the list itself changes. Keep the cache and fill it again: it only
/// allocates memory for lists that are longer than all before.
/// </summary>
public sealed class ListCache<T> : IReadOnlyList<T>
{
    private T[] _values = [];
    private int _length;

    public int Count => _length;

    public T this[int index] => _values[index];

    public void Cache(IReadOnlyList<T> list)
    {
        _length = list.Count;
        if (_values.Length < _length)
            _values = new T[_length];
        else
            Array.Clear(_values);
        for (var i = 0; i < _length; i++)
            _values[i] = list[i];
    }

    public Enumerator GetEnumerator() => new(this);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Reads the cache at each step, so it notices when the cache is refilled meanwhile.</summary>
    public struct Enumerator : IEnumerator<T>
    {
        private readonly ListCache<T> _cache;
        private int _index;

        internal Enumerator(ListCache<T> cache)
        {
            _cache = cache;
            _index = -1;
        }

        public readonly T Current => _cache._values[_index];

        readonly object? IEnumerator.Current => Current;

        public bool MoveNext() => ++_index < _cache._length;

        public void Reset() => _index = -1;

        public readonly void Dispose()
        {
        }
    }
}
