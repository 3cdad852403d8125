namespace Vortane;

/// <summary>An entry of a configuration table that applies from a level on. Two entries without an item are not equal.</summary>
public struct LevelableItem<T> : IEquatable<LevelableItem<T>>
{
    [Authored] private byte _level;
    [Authored] private T _item;

    public LevelableItem(T item, byte level)
    {
        _item = item;
        _level = level;
    }

    public readonly T Item => _item;

    public readonly byte Level => _level;

    public readonly bool Equals(LevelableItem<T> other) => _item.Exists() && _item.Equals(other._item) && _level == other._level;

    public override readonly bool Equals(object? obj) => obj is LevelableItem<T> other && Equals(other);

    public override readonly int GetHashCode() => HashCode.Combine(_item, _level);

    /// <summary>For an editor, which calls it after the level was changed. It keeps the level at 1 or above.</summary>
    public void OnLevelChanged() => _level = Math.Max(_level, (byte)1);
}
