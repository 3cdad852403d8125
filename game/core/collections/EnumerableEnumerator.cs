using System.Collections;

namespace Vortane;

/// <summary>
/// A list that can be enumerated any number of times, and also is an enumerator of itself with a current position.
/// </summary>
public sealed class EnumerableEnumerator<T>(IReadOnlyList<T> list) : IEnumerable<T>, IEnumerator<T>
{
    private const int DefaultIndex = -1;

    private readonly IReadOnlyList<T> _list = list;
    private int _currentIndex = DefaultIndex;
    private bool _isDisposed;

    public EnumerableEnumerator(IEnumerable<T> sequence) : this(sequence.ToArray())
    {
    }

    /// <summary>
    /// The element at the current position. The type's default before the first element, after the last one and after
    /// disposal.
    /// </summary>
    public T Current => _currentIndex >= 0 && _currentIndex < _list.Count ? _list[_currentIndex] : default!;

    object? IEnumerator.Current => Current;

    public bool MoveNext()
    {
        if (!_isDisposed && _currentIndex + 1 < _list.Count)
        {
            _currentIndex++;
            return true;
        }

        _currentIndex = _list.Count;
        return false;
    }

    public void Reset() => _currentIndex = DefaultIndex;

    public void Dispose()
    {
        if (_isDisposed)
            return;
        _isDisposed = true;
        _currentIndex = int.MaxValue;
    }

    /// <summary>Starts at the first element. The current position is neither used nor changed.</summary>
    public IEnumerator<T> GetEnumerator() => _list.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
