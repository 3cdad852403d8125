namespace Engine;

/// <summary>A list whose members know their own index, which makes removing them fast. It doesn't keep their order.</summary>
internal sealed class Roll<T> where T : SceneComponent, Roll<T>.IMember
{
    internal interface IMember
    {
        int Place { get; set; }
    }

    private T[] _items = new T[16];
    private T[] _round = [];
    private int _count;

    public ReadOnlySpan<T> Items => _items.AsSpan(0, _count);

    /// <summary>
    /// A snapshot of the members, for callers whose code may add or remove some. Check whether each one still works.
    /// </summary>
    public ReadOnlySpan<T> Round()
    {
        if (_round.Length < _items.Length)
            _round = new T[_items.Length];
        _items.CopyTo(_round, 0);
        return _round.AsSpan(0, _count);
    }

    public void Add(T item)
    {
        if (_count == _items.Length)
            Array.Resize(ref _items, _count * 2);
        item.Place = _count;
        _items[_count++] = item;
    }

    public void Remove(T item)
    {
        var last = _items[--_count];
        _items[item.Place] = last;
        last.Place = item.Place;
        _items[_count] = null!;
    }
}
